/** Why a lord or a guild cannot take this name, or null. Browser and server ask the same function. */
export function nameFault(name: string): string | null {
    const length = [...name].length;
    if (length < 1 || length > 12) return "名字须为1到12个字";
    return /[<>&|\p{C}\p{Zl}\p{Zp}]/u.test(name) ? "名字含有不可用的字符" : null;
}
