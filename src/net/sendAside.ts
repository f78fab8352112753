import { isRefused } from "./api/ReplyCode";
import type { AnyReq } from "./BaseReq";
import { HttpLoader } from "./HttpLoader";
import { Session } from "./Session";

/**
 * Sends beside all other requests: nobody waits for it or hears of it, and it arrives when the page is closed meanwhile. Tells whether the
 * server has accepted it.
 */
export async function sendAside<Payload>(
    request: AnyReq & { source_data: Payload },
    payload: Payload = request.source_data,
): Promise<boolean> {
    if (!Session.token()) return false;
    request.source_data = payload;
    let accepted = false;
    const loader = new HttpLoader();
    loader.initCallback(
        ({ code }) => {
            accepted = !isRefused(code);
        },
        null,
        null,
    );
    await loader.send(request);
    return accepted;
}
