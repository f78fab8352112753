import { randomBytes, scrypt, timingSafeEqual } from "node:crypto";

const derive = (password: string, salt: string) =>
    new Promise<Buffer>((done, fail) => scrypt(password, salt, 32, (error, key) => (error ? fail(error) : done(key))));

/** Salt and hash in one text. */
export async function protect(password: string): Promise<string> {
    const salt = randomBytes(12).toString("base64url");
    return `${salt}:${(await derive(password, salt)).toString("base64url")}`;
}

/** Takes its time for unknown accounts too, so that nobody can tell them apart. */
export async function matches(password: string, kept: string | null): Promise<boolean> {
    const [salt, hash] = (kept ?? "none:").split(":");
    const wanted = Buffer.from(hash, "base64url");
    const key = await derive(password, salt);
    return wanted.length === key.length && timingSafeEqual(wanted, key);
}
