import { plainFetch } from "../plainFetch";

/** A fetch that keeps cookies as a browser does, which Node.js does not; the server's login cookie needs it. */
export function cookieFetch(): typeof fetch {
    const jar = new Map<string, string>();
    return async (input, init) => {
        const { origin, pathname } = new URL(input instanceof Request ? input.url : input);
        const key = `${origin} ${pathname.replace(/[^/]*$/, "")}`;
        const headers = new Headers(init?.headers);
        if (jar.has(key)) headers.set("Cookie", jar.get(key)!);
        const reply = await plainFetch(input, { ...init, headers });
        const cookie = reply.headers.getSetCookie()[0]?.split(";")[0];
        if (cookie) jar.set(key, cookie);
        return reply;
    };
}
