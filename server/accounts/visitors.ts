import type { IncomingMessage } from "node:http";

/** IPv4 in the form of IPv6 is the same address. */
const plain = (address: string): string => address.trim().replace(/^::ffff:(?=\d+\.)/i, "");

/** Where a request comes from: behind proxies that the operator trusts, the last address that they name. */
export function addressOf({ socket, headers }: IncomingMessage, proxies: readonly string[]): string {
    const named = String(headers["x-forwarded-for"] ?? "").split(",");
    const hops = [...named, socket.remoteAddress ?? ""].map(plain).filter(Boolean).reverse();
    return hops.find(hop => !proxies.includes(hop)) ?? hops.at(-1) ?? "";
}

/** Who has one IPv6 address has all of its network. */
export function networkOf(address: string): string {
    if (!address.includes(":")) return address;
    const [start, end = ""] = address.split("::").map(half => half.split(":").filter(Boolean));
    return [...start, ...Array(Math.max(0, 8 - start.length - end.length)).fill("0"), ...end].slice(0, 4).join(":");
}
