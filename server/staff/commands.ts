/*
 * Carries out the operator's typed commands on game masters, player accounts, gift codes, the
 * clock and kept saves. An entry of COMMANDS gets its words as plain text, checks them with must
 * and whole, which throw an Error with the message to show, makes its changes inside store.write
 * and returns the text of its answer. forget and restore call routines written for a player's own
 * requests, so playerOf builds a Context for them. forget and long jumps of the clock stop with a
 * warning until the word "yes" is added.
 */
import { Channel } from "../../src/config/ids/Channel";
import { ChatChannel } from "../../src/net/api/ChatChannel";
import { byName } from "../accounts/accounts";
import { protect } from "../accounts/passwords";
import { newToken } from "../accounts/sessions";
import { Context } from "../Context";
import { DAY, dateText, HOUR } from "../days";
import { leaveHeir } from "../guilds/members";
import type { Store } from "../Store";
import { restoreGrants } from "../saves/grants";
import { isAttachment } from "../saves/mail";
import { type Role, replaceSave } from "../saves/saves";
import type { World } from "../World";

/** Hours in a year. */
const LONGEST_JUMP = 365 * 24;
/** Hours that the clock may be moved without a further word. */
const SHORT_JUMP = 24;
/** The tables whose rows belong to players. */
const OWNED = "SELECT name FROM sqlite_master AS found WHERE type = 'table' AND 'uid' IN (SELECT name FROM pragma_table_info(found.name))";

/** The owner of the saves of a server, for what otherwise his own requests do. */
const playerOf = (world: World, uid: number, sid: number) => new Context(world, { hash: "", kind: "player", uid, sid, name: "" });

type Command = (world: World, ...words: string[]) => string | Promise<string>;

/** Ends the command with this error unless the condition holds. */
function must(isRight: unknown, what: string): asserts isRight {
    // Anything falsy fails, so callers can pass a missing row, an absent word or a count of 0
    // changed rows directly.
    if (!isRight) throw new Error(what);
}

/**
 * Accepts 1 to 999999999 without sign, fraction or leading zero, so "0", "007" and "1.5" are
 * refused, and so is a missing word. The name is what the error calls the value.
 */
function whole(word: string | undefined, name: string): number {
    must(/^[1-9]\d{0,8}$/.test(word ?? ""), `${name} must be a whole number above 0`);
    return Number(word);
}

/** Returns the number of deleted accounts. */
function dismiss(store: Store, name: string): number {
    // Staff sessions are opened with uid 0, so the name is what tells them apart. Callers run this
    // inside store.write.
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
            // Hashing is awaited before the write starts, so the callback below holds nothing but
            // database work. The row gets the result of protect; the password itself appears in
            // the answer alone.
            const kept = await protect(password);
            await store.write(() => {
                // Clears an earlier game master of this name, so the command also serves to give
                // him a new password or another server, and his old sessions end.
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
    password: {
        usage: "password ACCOUNT   a new password for a player, who is logged out everywhere",
        async run(world, name) {
            must(name, "ACCOUNT is missing");
            // the game's own form: a letter first, and twelve signs at most
            const password = `p${newToken().slice(0, 11)}`;
            const kept = await protect(password);
            return world.store.write(() => {
                // Looked up in the same write that changes it. If there is no such account, must
                // throws before anything is updated.
                const account = byName(world, Channel.OWN, name);
                must(account, `there is no account ${name}`);
                world.store.run("UPDATE account SET password = ? WHERE uid = ?", kept, account.uid);
                // Without this, sessions and tickets from before the change would stay until they
                // expire.
                for (const table of ["session", "ticket"]) world.store.run(`DELETE FROM ${table} WHERE uid = ?`, account.uid);
                return `${account.username} may log in with ${password}`;
            });
        },
    },
    forget: {
        usage: "forget UID   deletes an account and all its records, for ever",
        run(world, word, sure) {
            const { store } = world;
            const uid = whole(word, "UID");
            // The lookup, the question and the deletion share one write, so the lords named in the
            // question are the ones deleted once "yes" is there.
            return store.write(() => {
                const account = store.get<{ username: string }>("SELECT username FROM account WHERE uid = ?", uid);
                must(account, `there is no account ${uid}`);
                const lords = store.all<Role>("SELECT * FROM role WHERE uid = ? ORDER BY sid", uid);
                const names = lords.map(({ nickname, level, sid }) => `${nickname} (level ${level}, server ${sid})`).join(", ");
                const who = `${account.username}, ${names || "without a lord"}`;
                // Without "yes" the command ends here, before its first change, and the error
                // shows whose account the number belongs to.
                must(sure === "yes", `that is ${who}, and there is no way back: add "yes" to delete all records`);
                // Has to come before the loop below, which deletes the role rows of these lords
                // along with the rest.
                for (const { sid } of lords) leaveHeir(playerOf(world, uid, sid));
                // Covers each table with a uid column, the account table too, so a new table of
                // that kind needs no change here. Table names cannot be bound as parameters; these
                // come from the database's own list, not from the typed words.
                for (const { name } of store.all<{ name: string }>(OWNED)) store.run(`DELETE FROM ${name} WHERE uid = ?`, uid);
                // From here on come rows that name the player in some other column, which the loop
                // above cannot find. A new table that refers to players in such a way needs a line
                // of its own here.
                store.run("DELETE FROM friend WHERE ? IN (a, b)", uid);
                store.run("DELETE FROM friend_apply WHERE target = ?", uid);
                store.run("DELETE FROM chat_wait WHERE sender = ?", uid);
                // chat_line has the speaker's uid just inside the JSON record, as say in chat.ts
                // builds it.
                store.run("DELETE FROM chat_line WHERE record ->> '$.uid' = ?", uid);
                // The second item of content is the addressee in private talk but a guild's number
                // in guild talk. Without the test of the channel, forgetting player 12 would also
                // delete the lines of guild 12.
                store.run("DELETE FROM chat_line WHERE channel = ? AND record ->> '$.content[1]' = ?", ChatChannel.FRIENDS, uid);
                return `${account.username} is forgotten`;
            });
        },
    },
    code: {
        usage: "code CODE REWARD [USES] [DAYS]   a gift code, for example: code HELLO '1001&100|1008&5' 500 30",
        async run(world, word = "", reward = "", uses = "1", days = "30") {
            const now = world.now();
            // Codes are stored trimmed and in capitals, so " hello " becomes HELLO.
            const code = word.trim().toUpperCase();
            must(code, "CODE is missing");
            must(
                isAttachment(world.rules, reward),
                "REWARD must be goods of the game with their amounts, such as '1001&100|1008&5', and single pieces of equipment",
            );
            // With DAYS left out, the code ends 30 times DAY after now. whole throws on bad
            // numbers, so nothing has been written by then.
            const gift = [code, reward, whole(uses, "USES"), now, now + whole(days, "DAYS") * DAY] as const;
            // If the code is taken, the insert is skipped and the count is 0, which the check
            // below turns into an error. The existing code keeps its reward and dates.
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
            // Fractions such as 0.5 are allowed. A missing or unreadable word becomes NaN, which
            // fails the comparison below.
            const hours = Number(word);
            must(hours > 0 && hours <= LONGEST_JUMP, `HOURS must be above 0 and at most ${LONGEST_JUMP}`);
            const then = dateText(world.now() + hours * HOUR);
            must(hours <= SHORT_JUMP || sure === "yes", `that is ${then}, and there is no way back: add "yes" to go there`);
            // The stored shift is the whole distance from settings.now(), not just this step. If
            // the world is already 5 hours ahead and HOURS is 3, it becomes 8 hours; storing 3
            // alone would turn the clock back.
            const shift = world.now() - world.settings.now() + hours * HOUR;
            await world.store.write(() => world.store.run("INSERT OR REPLACE INTO setting(key, value) VALUES('shift', ?)", String(shift)));
            return `within a minute it is ${dateText(world.settings.now() + shift)}`;
        },
    },
    saves: {
        usage: "saves SERVER UID   the kept saves of a player, with the lord's level",
        // SQLite picks the level out of the stored JSON, so the saves themselves are not loaded.
        // No rows give an empty text, which becomes "none".
        run: ({ store }, sid, uid) =>
            store
                .all<{ no: number; time: number; level: number }>(
                    "SELECT no, time, data ->> '$.lord.main.base[0]' AS level FROM save WHERE sid = ? AND uid = ? ORDER BY no",
                    ...[whole(sid, "SERVER"), whole(uid, "UID")],
                )
                .map(({ no, time, level }) => `${no}  ${dateText(time)}  level ${level}`)
                .join("\n") || "none",
    },
    restore: {
        usage: "restore SERVER UID NUMBER   makes a kept save the present one; the player has to log in again",
        async run(world, server, account, number) {
            const [sid, uid, no] = [whole(server, "SERVER"), whole(account, "UID"), whole(number, "NUMBER")];
            const save = world.store.get<{ data: string }>("SELECT data FROM save WHERE uid = ? AND sid = ? AND no = ?", uid, sid, no);
            must(save, "there is no such save");
            await world.store.write(() => {
                // Ends the player's sessions in the same write. A client that went on playing
                // would put its own state over the restored save with its next one.
                world.store.run("DELETE FROM session WHERE uid = ?", uid);
                const player = playerOf(world, uid, sid);
                // Gets the number of the chosen save, where gm_copy in staff.ts passes 0.
                restoreGrants(player, no);
                replaceSave(player, save.data);
            });
            return "restored";
        },
    },
};
