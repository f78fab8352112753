import { isRefused } from "./api/ReplyCode";
import type { AnyReq } from "./BaseReq";
import { HttpLoader } from "./HttpLoader";
import { Session } from "./Session";

/**
 * Sends in the background: without waiting indicator or messages, and also when the page is being closed. Returns whether the
 * server has accepted the request.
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
