import { ConstData } from "../ConstData";

/** Built into newer browsers. */
const { fromBase64 } = Uint8Array as { fromBase64?(text: string): Uint8Array<ArrayBuffer> };

/** The configuration document: a few characters to skip, then Base64 of JSON. */
export function readDocument(text: string): unknown {
    const base64 = text.slice(ConstData.LOG_NUM);
    return JSON.parse(new TextDecoder().decode(fromBase64?.call(Uint8Array, base64) ?? bytesOf(base64)));
}

function bytesOf(base64: string): Uint8Array {
    const signs = atob(base64);
    const bytes = new Uint8Array(signs.length);
    for (let i = 0; i < signs.length; i++) bytes[i] = signs.charCodeAt(i);
    return bytes;
}
