import type { Made } from "../../jobs";
import { paint } from "../paint";
import { svg } from "../svg";
import type { Picture } from "./picture";

/** Only smaller pictures are packed into sprite sheets. */
const WIDE = 520;
const HIGH = 240;

/** Renders a picture to its file. */
export async function drawn(key: string, picture: Picture): Promise<Made[]> {
    const [made] = outlined(key, picture);
    const text = svg(picture.w, picture.h, picture.draw());
    return [{ ...made, data: await paint(text, picture.scale ?? 2, made.shared ? "png" : "webp") }];
}

/** The same file without its data. */
export function outlined(key: string, { w, h, slice, scale = 2, alone }: Picture): Made[] {
    const shared = !alone && scale === 2 && w <= WIDE && h <= HIGH;
    const file = `ui/${key}.${shared ? "png" : "webp"}`;
    return [{ file, data: new Uint8Array(), shared, entry: { key, type: "image", scale, w, h, ...(slice && { slice }) } }];
}
