import type { Reply } from "./api/Api";

const CHUNK = 0x8000;

/** Encodes a request as one form field. */
export function encodeRequest(json: string): string {
    const bytes = new TextEncoder().encode(json);
    let binary = "";
    for (let i = 0; i < bytes.length; i += CHUNK) binary += String.fromCharCode(...bytes.subarray(i, i + CHUNK));
    return `data=${encodeURIComponent(btoa(binary))}`;
}

/** Throws when the text cannot be parsed. */
export function decodeReply(text: string): Reply {
    const bytes = Uint8Array.from(atob(text), sign => sign.charCodeAt(0));
    return JSON.parse(new TextDecoder().decode(bytes));
}
