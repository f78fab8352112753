/** Invisible characters (control characters, joiners, fillers, variation selectors) and combining marks. */
const UNSEEN = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\p{M}\u2800]/u;

/** The characters that every Chinese font has glyphs for, besides Latin letters: the double-byte ones of GBK. */
let drawable: Set<string> | null = null;

function listDrawable(): Set<string> {
    const bytes: number[] = [];
    for (let lead = 0x81; lead <= 0xfe; lead++) for (let trail = 0x40; trail <= 0xfe; trail++) if (trail !== 0x7f) bytes.push(lead, trail);
    return new Set(new TextDecoder("gbk").decode(new Uint8Array(bytes)));
}

function hasGlyph(character: string): boolean {
    drawable ??= listDrawable();
    return character < "\u0180" || drawable.has(character);
}

/** Why a lord or a guild cannot take this name, or null. */
export function nameFault(name: string): string | null {
    const letters = [...name.normalize("NFC")];
    if (letters.length < 1 || [...name].length > 12) return "名字须为1到12个字";
    return /[<>&|']/.test(name) || UNSEEN.test(letters.join("")) || !letters.every(hasGlyph) ? "名字含有不可用的字符" : null;
}
