import { SaveMark } from "../../core/scene/SaveMark";
import { StoreProxy } from "./StoreProxy";
import { isCalm } from "./saveWhenLeft";

/** Milliseconds for the page, which is tiny. */
const PATIENCE = 5000;
/** The build that last reloaded the page: a stale copy of the page must not send it round in a circle. */
const KEY = "RENEWED";

/** Once the server has a newer game, the files of this one are gone: the page saves and reloads. False when it is up to date. */
export async function renewPage(): Promise<boolean> {
    if (typeof document === "undefined") return false;
    const build = document.querySelector("script[type=module][src]")?.getAttribute("src");
    const page = await fetch(location.pathname, { cache: "no-store", signal: AbortSignal.timeout(PATIENCE) })
        .then(reply => (reply.ok ? reply.text() : ""))
        .catch(() => "");
    if (!build || !page || page.includes(build) || sessionStorage.getItem(KEY) === build) return false;
    sessionStorage.setItem(KEY, build);
    if (SaveMark.instance.willSave || isCalm()) await StoreProxy.instance.save();
    location.reload();
    return true;
}
