/*
 * Holds the operator's commands by name, each with its usage line and a function that works
 * directly on the world's store. The words arrive as typed, so each command converts them itself,
 * and it returns the text to print. Changes go through `store.write`.
 */
import { Context } from "./Context";
import { DAY, dateText, HOUR } from "./days";
import { checkAttachment } from "./mail";
import { protect } from "./passwords";
import { keepSave } from "./saves";
import { newToken } from "./sessions";
import type { World } from "./World";

/**
 * Words left out are `undefined` at run time, whatever the type says; hence the defaults and
 * checks in the commands.
 */
type Command = (world: World, ...words: string[]) => string | Promise<string>;

/** What the operator does on the server's own machine, also while the game runs. */
export const COMMANDS: Record<string, { usage: string; run: Command }> = {
    staff: {
        usage: "staff NAME [SERVER]   a game master for one server, with a new password",
        async run({ store }, name, sid = "1") {
            if (!name) return "a name is needed";
            // Only the result of `protect` is stored, so the returned text is the one place where
            // the password can be read. Running the command again makes a new one.
            const password = newToken().slice(0, 16);
            const kept = await protect(password);
            await store.write(() => store.run("INSERT OR REPLACE INTO gm VALUES(?, ?, ?)", name, kept, Number(sid)));
            return `${name} may log in with ${password}`;
        },
    },
    code: {
        usage: "code CODE REWARD [USES] [DAYS]   a gift code, for example: code HELLO '1001&100|1008&5' 500 30",
        async run(world, code = "", reward, uses = "1", days = "30") {
            const now = world.now();
            // In the order of the columns below. `code hello '1001&100' 500 30` stores HELLO with
            // a total of 500, valid from now until 30 days later. The reward is checked before
            // anything is written.
            const gift = [code.toUpperCase(), checkAttachment(world.rules, reward), Number(uses), now, now + Number(days) * DAY] as const;
            await world.store.write(() =>
                world.store.run("INSERT INTO gift_code(code, append, total, starts, ends) VALUES(?, ?, ?, ?, ?)", ...gift),
            );
            return `${gift[0]} can be used ${uses} times within ${days} days`;
        },
    },
    time: {
        usage: "time HOURS   moves the game's clock forward; it never goes back",
        async run(world, hours) {
            // Written as a negation so that a missing or unreadable number, which gives NaN, is
            // refused too.
            if (!(Number(hours) > 0)) return "the clock only moves forward";
            // The stored shift is the whole distance from the unshifted clock, not just this step:
            // with 2 hours already in force, `time 3` writes 5 hours, 18,000,000.
            const shift = world.now() - world.settings.now() + Number(hours) * HOUR;
            await world.store.write(() => world.store.run("INSERT OR REPLACE INTO setting VALUES('shift', ?)", String(shift)));
            return `within a minute it is ${dateText(world.settings.now() + shift)}`;
        },
    },
    saves: {
        usage: "saves SERVER UID   the kept saves of a player",
        // The numbers listed here are those that `restore` takes.
        run: ({ store }, sid, uid) =>
            store
                .all<{ no: number; time: number }>(
                    "SELECT no, time FROM save WHERE sid = ? AND uid = ? ORDER BY no",
                    Number(sid),
                    Number(uid),
                )
                .map(({ no, time }) => `${no}  ${dateText(time)}`)
                .join("\n") || "none",
    },
    restore: {
        usage: "restore SERVER UID NUMBER   makes a kept save the present one; the player must be offline",
        async run(world, sid, uid, no) {
            // The uid comes first here, unlike in the command line; the query and the session
            // below rely on this order.
            const key = [Number(uid), Number(sid)] as const;
            const { data } =
                world.store.get<{ data: string }>("SELECT data FROM save WHERE uid = ? AND sid = ? AND no = ?", ...key, Number(no)) ?? {};
            if (!data) return "there is no such save";
            // No login stands behind this session; it tells `keepSave` whose save it is.
            const session = { hash: "", kind: "player", uid: key[0], sid: key[1], name: "" } as const;
            await world.store.write(() => {
                // Ends the player's sessions in the same write, so that a client still holding the
                // replaced state has to log in again. This covers his sessions on all servers in
                // this database, as only the uid is compared.
                world.store.run("DELETE FROM session WHERE uid = ?", key[0]);
                keepSave(new Context(world, session), data);
            });
            return "restored";
        },
    },
};
