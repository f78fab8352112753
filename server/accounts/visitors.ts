import type { IncomingMessage } from "node:http";
import { BlockList, isIP, isIPv6 } from "node:net";

/** Without the prefix of an IPv4 address in IPv6 notation. */
const plain = (address: string): string => address.trim().replace(/^::ffff:(?=\d+\.)/i, "");

/** Addresses and networks, such as "127.0.0.1" and "10.0.0.0/8". */
export function networks(...list: string[]): BlockList {
    const all = new BlockList();
    for (const one of list) {
        const [address, bits = isIPv6(address) ? "128" : "32"] = one.split("/");
        if (!isIP(address)) throw new Error(`"${one}" is neither an address nor a network`);
        all.addSubnet(address, Number(bits), isIPv6(address) ? "ipv6" : "ipv4");
    }
    return all;
}

/** The address of the client: behind trusted proxies, the last one in X-Forwarded-For that is not a proxy. */
export function addressOf({ socket, headers }: IncomingMessage, proxies: BlockList): string {
    const named = String(headers["x-forwarded-for"] ?? "").split(",");
    const hops = [...named, socket.remoteAddress ?? ""].map(plain).filter(Boolean).reverse();
    const isProxy = (hop: string) => isIP(hop) > 0 && proxies.check(hop, isIPv6(hop) ? "ipv6" : "ipv4");
    return hops.find(hop => !isProxy(hop)) ?? hops.at(-1) ?? "";
}

/** The unit of limits per address: for IPv6 its /48 network, the largest that one customer is given. */
export function networkOf(address: string): string {
    if (!address.includes(":")) return address;
    const [start, end = ""] = address.split("::").map(half => half.split(":").filter(Boolean));
    return [...start, ...Array(Math.max(0, 8 - start.length - end.length)).fill("0"), ...end].slice(0, 3).join(":");
}
