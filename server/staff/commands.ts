import { protect } from "../accounts/passwords";
import { newToken } from "../accounts/sessions";
import { Context } from "../Context";
import { DAY, dateText, HOUR } from "../days";
import type { Store } from "../Store";
import { restoreGrants } from "../saves/grants";
import { isAttachment } from "../saves/mail";
import { replaceSave } from "../saves/saves";
import type { World } from "../World";

/** Hours in a year. */
const LONGEST_JUMP = 365 * 24;
/** Hours that the clock may be moved without a further word. */
const SHORT_JUMP = 24;

type Command = (world: World, ...words: string[]) => string | Promise<string>;

/** Ends the command with this error unless the condition holds. */
function must(isRight: unknown, what: string): asserts isRight {
    if (!isRight) throw new Error(what);
}

function whole(word: string | undefined, name: string): number {
    must(/^[1-9]\d{0,8}$/.test(word ?? ""), `${name} must be a whole number above 0`);
    return Number(word);
}

/** Returns the number of deleted accounts. */
function dismiss(store: Store, name: string): number {
    store.run("DELETE FROM session WHERE uid = 0 AND kind = 'gm' AND name = ?", name);
    return store.run("DELETE FROM gm WHERE username = ?", name);
}

/** The operator's commands, which also work while the game runs. */
export const COMMANDS: Record<string, { usage: string; run: Command }> = {
    staff: {
        usage: "staff NAME [SERVER]   a game master for one server, with a new password",
        async run({ store }, name, sid = "1") {
            must(name, "NAME is missing");
            const server = whole(sid, "SERVER");
            const password = newToken().slice(0, 16);
            const kept = await protect(password);
            await store.write(() => {
                dismiss(store, name);
                store.run("INSERT INTO gm(username, password, sid) VALUES(?, ?, ?)", name, kept, server);
            });
            return `${name} may log in with ${password}`;
        },
    },
    dismiss: {
        usage: "dismiss NAME   takes a game master's rights away, also where he is logged in",
        async run({ store }, name) {
            must(name, "NAME is missing");
            must(await store.write(() => dismiss(store, name)), `there is no game master ${name}`);
            return `${name} is dismissed`;
        },
    },
    code: {
        usage: "code CODE REWARD [USES] [DAYS]   a gift code, for example: code HELLO '1001&100|1008&5' 500 30",
        async run(world, word = "", reward = "", uses = "1", days = "30") {
            const now = world.now();
            const code = word.trim().toUpperCase();
            must(code, "CODE is missing");
            must(isAttachment(world.rules, reward), "REWARD must be goods of the game with their amounts, such as '1001&100|1008&5'");
            const gift = [code, reward, whole(uses, "USES"), now, now + whole(days, "DAYS") * DAY] as const;
            const added = await world.store.write(() =>
                world.store.run("INSERT OR IGNORE INTO gift_code(code, append, total, starts, ends) VALUES(?, ?, ?, ?, ?)", ...gift),
            );
            must(added, `${code} exists already`);
            return `${code} can be used ${uses} times within ${days} days`;
        },
    },
    time: {
        usage: "time HOURS   moves the game's clock forward; it never goes back",
        async run(world, word, sure) {
            const hours = Number(word);
            must(hours > 0 && hours <= LONGEST_JUMP, `HOURS must be above 0 and at most ${LONGEST_JUMP}`);
            const then = dateText(world.now() + hours * HOUR);
            must(hours <= SHORT_JUMP || sure === "yes", `that is ${then}, and there is no way back: add "yes" to go there`);
            const shift = world.now() - world.settings.now() + hours * HOUR;
            await world.store.write(() => world.store.run("INSERT OR REPLACE INTO setting(key, value) VALUES('shift', ?)", String(shift)));
            return `within a minute it is ${dateText(world.settings.now() + shift)}`;
        },
    },
    saves: {
        usage: "saves SERVER UID   the kept saves of a player",
        run: ({ store }, sid, uid) =>
            store
                .all<{ no: number; time: number }>(
                    "SELECT no, time FROM save WHERE sid = ? AND uid = ? ORDER BY no",
                    ...[whole(sid, "SERVER"), whole(uid, "UID")],
                )
                .map(({ no, time }) => `${no}  ${dateText(time)}`)
                .join("\n") || "none",
    },
    restore: {
        usage: "restore SERVER UID NUMBER   makes a kept save the present one; the player has to log in again",
        async run(world, server, account, number) {
            const [sid, uid, no] = [whole(server, "SERVER"), whole(account, "UID"), whole(number, "NUMBER")];
            const save = world.store.get<{ data: string }>("SELECT data FROM save WHERE uid = ? AND sid = ? AND no = ?", uid, sid, no);
            must(save, "there is no such save");
            await world.store.write(() => {
                world.store.run("DELETE FROM session WHERE uid = ?", uid);
                const player = new Context(world, { hash: "", kind: "player", uid, sid, name: "" });
                restoreGrants(player, no);
                replaceSave(player, save.data);
            });
            return "restored";
        },
    },
};
