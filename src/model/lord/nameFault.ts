/** What nobody sees: control signs, joiners, fillers, variation selectors; and accents heaped on a letter. */
const UNSEEN = /[\p{C}\p{Zl}\p{Zp}\p{Default_Ignorable_Code_Point}\p{M}\u2800]/u;

/** Why a lord or a guild cannot take this name, or null. Browser and server ask the same function. */
export function nameFault(name: string): string | null {
    const length = [...name].length;
    if (length < 1 || length > 12) return "名字须为1到12个字";
    return /[<>&|]/.test(name) || UNSEEN.test(name.normalize("NFC")) ? "名字含有不可用的字符" : null;
}
