import { Time } from "./Time";

/** Where to get a file as it is now. The page names the state of those that it begins with, so that they may come from a cache. */
export function freshAddress(path: string): string {
    const link = typeof document === "undefined" ? null : document.querySelector(`link[href^="${path}?"]`);
    return link?.getAttribute("href") ?? `${path}?v=${Time.now()}`;
}
