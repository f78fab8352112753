/*
 * Keeps the database schema as a chain of migrations and brings a database up to date. The number
 * of finished steps is kept in SQLite's `user_version`, so `upgrade` runs just the steps from that
 * index on, in order and in one transaction, and then stores the new number. Steps are plain SQL
 * where that is enough, and functions where JavaScript has to compute values or assemble
 * statements. Later steps build on the tables, columns and indexes that earlier ones left, so the
 * present schema is the sum of all of them, not what `TABLES` says.
 */
import type Database from "libsql";
import { nameKey } from "./accounts/names";

/** Bots share the tables with players. */
const TABLES = `
CREATE TABLE IF NOT EXISTS account(uid INTEGER PRIMARY KEY, channel INT, username TEXT, password TEXT, age INT, access_lv INT DEFAULT 0,
    locked INT DEFAULT 0, created INT, UNIQUE(channel, username));
CREATE TABLE IF NOT EXISTS ticket(hash TEXT PRIMARY KEY, uid INT, expires INT);
CREATE TABLE IF NOT EXISTS session(hash TEXT PRIMARY KEY, kind TEXT, uid INT, sid INT, name TEXT, expires INT);
CREATE INDEX IF NOT EXISTS session_uid ON session(uid);

CREATE TABLE IF NOT EXISTS role(uid INT, sid INT, nickname TEXT, level INT DEFAULT 1, vip INT DEFAULT 0, vip_exp REAL DEFAULT 0,
    sub_month INT DEFAULT 0, sub_forever INT DEFAULT 0, sub_grow INT DEFAULT 0, sub_hell INT DEFAULT 0, created INT, saves INT DEFAULT 0,
    bot INT DEFAULT 0, PRIMARY KEY(uid, sid), UNIQUE(sid, nickname)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS save(uid INT, sid INT, no INT, time INT, day TEXT, data TEXT, PRIMARY KEY(uid, sid, no));
CREATE TABLE IF NOT EXISTS bot_lord(uid INT, sid INT, main TEXT, PRIMARY KEY(uid, sid));

CREATE TABLE IF NOT EXISTS mail(id INTEGER PRIMARY KEY, sid INT, uid INT, title TEXT, content TEXT, append TEXT, created INT);
CREATE INDEX IF NOT EXISTS mail_uid ON mail(uid, sid);
CREATE TABLE IF NOT EXISTS gift_code(code TEXT PRIMARY KEY, append TEXT, total INT, used INT DEFAULT 0, starts INT, ends INT);
CREATE TABLE IF NOT EXISTS claim(uid INT, sid INT, kind TEXT, ref TEXT, session TEXT, reply TEXT, saved INT DEFAULT 0, time INT,
    PRIMARY KEY(uid, sid, kind, ref)) WITHOUT ROWID;
CREATE INDEX IF NOT EXISTS claim_open ON claim(session) WHERE saved = 0;
CREATE TABLE IF NOT EXISTS pay_order(id TEXT PRIMARY KEY, uid INT, sid INT, product INT, price REAL, state TEXT, reply TEXT, vip_exp REAL,
    created INT, paid INT);
CREATE INDEX IF NOT EXISTS order_uid ON pay_order(uid, sid);

CREATE TABLE IF NOT EXISTS board(idx INT, sid INT, season TEXT, uid INT, score REAL, extra TEXT, shown TEXT, time INT,
    PRIMARY KEY(idx, sid, season, uid)) WITHOUT ROWID;
CREATE INDEX IF NOT EXISTS board_score ON board(idx, sid, season, score DESC, time);
CREATE TABLE IF NOT EXISTS board_black(idx INT, sid INT, uid INT, PRIMARY KEY(idx, sid, uid)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS settled(idx INT, sid INT, season TEXT, PRIMARY KEY(idx, sid, season)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS boss(sid INT, day TEXT, damage REAL, PRIMARY KEY(sid, day)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS boss_run(uid INT, sid INT, time INT, PRIMARY KEY(uid, sid)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS sheep(sid INT, region INT, score INT, PRIMARY KEY(sid, region)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS daily(uid INT, sid INT, day TEXT, what TEXT, n INT, PRIMARY KEY(uid, sid, day, what)) WITHOUT ROWID;

CREATE TABLE IF NOT EXISTS guild(id INTEGER PRIMARY KEY, sid INT, name TEXT, exp INT DEFAULT 0, notice TEXT DEFAULT '', created INT,
    UNIQUE(sid, name));
CREATE TABLE IF NOT EXISTS guild_hold(sid INT, name TEXT, uid INT, until INT, PRIMARY KEY(sid, name)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS guild_member(sid INT, uid INT, guild INT, level INT, merit INT DEFAULT 0, battlerate REAL DEFAULT 0, extra TEXT,
    seen INT, PRIMARY KEY(sid, uid)) WITHOUT ROWID;
CREATE INDEX IF NOT EXISTS member_guild ON guild_member(guild);
CREATE TABLE IF NOT EXISTS guild_apply(guild INT, uid INT, battlerate REAL, time INT, PRIMARY KEY(guild, uid)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS guild_log(id INTEGER PRIMARY KEY, guild INT, time INT, text TEXT);
CREATE INDEX IF NOT EXISTS log_guild ON guild_log(guild);
CREATE TABLE IF NOT EXISTS war(guild INT, day TEXT, stage INT, done INT DEFAULT 0, uid INT DEFAULT 0, time INT, PRIMARY KEY(guild, day, stage))
    WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS war_run(guild INT, uid INT, stage INT, day TEXT, PRIMARY KEY(guild, uid)) WITHOUT ROWID;

CREATE TABLE IF NOT EXISTS friend(sid INT, a INT, b INT, PRIMARY KEY(sid, a, b)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS friend_apply(sid INT, target INT, uid INT, time INT, PRIMARY KEY(sid, target, uid)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS chat_line(id INTEGER PRIMARY KEY, sid INT, channel INT, record TEXT);
CREATE INDEX IF NOT EXISTS line_sid ON chat_line(sid, channel);
CREATE TABLE IF NOT EXISTS chat_wait(id INTEGER PRIMARY KEY, sid INT, uid INT, sender INT, record TEXT, time INT);
CREATE INDEX IF NOT EXISTS wait_uid ON chat_wait(sid, uid);
CREATE TABLE IF NOT EXISTS mute(uid INTEGER PRIMARY KEY, until INT);

CREATE TABLE IF NOT EXISTS gm(username TEXT PRIMARY KEY, password TEXT, sid INT);
CREATE TABLE IF NOT EXISTS gm_log(time INT, username TEXT, route TEXT, what TEXT);
CREATE TABLE IF NOT EXISTS stat(uid INT, sid INT, type INT, value INT, time INT, PRIMARY KEY(uid, sid, type, value)) WITHOUT ROWID;
CREATE TABLE IF NOT EXISTS setting(key TEXT PRIMARY KEY, value TEXT);
`;

/** Adds keys by which names that look alike are found, and indexes by which old rows are. */
const SECOND = `
CREATE TABLE day(day TEXT PRIMARY KEY) WITHOUT ROWID;

ALTER TABLE account ADD COLUMN played INT DEFAULT 0;
UPDATE account SET played = 1 WHERE uid IN (SELECT uid FROM role);
CREATE INDEX account_name ON account(channel, username COLLATE NOCASE);
CREATE INDEX account_created ON account(created);
CREATE INDEX account_unused ON account(created) WHERE played = 0;
CREATE INDEX ticket_uid ON ticket(uid);
CREATE INDEX ticket_old ON ticket(expires);
ALTER TABLE session ADD COLUMN saves INT DEFAULT 0;
CREATE INDEX session_old ON session(expires);

ALTER TABLE role ADD COLUMN name_key TEXT;
CREATE INDEX role_key ON role(sid, name_key);
ALTER TABLE guild ADD COLUMN name_key TEXT;
CREATE INDEX guild_key ON guild(sid, name_key);
DROP TABLE guild_hold;
CREATE TABLE guild_hold(sid INT, uid INT, name_key TEXT, time INT, PRIMARY KEY(sid, uid)) WITHOUT ROWID;
CREATE INDEX hold_key ON guild_hold(sid, name_key);
CREATE INDEX hold_old ON guild_hold(time);

ALTER TABLE claim ADD COLUMN ends INT;
UPDATE claim SET ends = coalesce((SELECT ends FROM gift_code WHERE kind = 'code' AND code = ref), time + 604800000);
INSERT OR IGNORE INTO claim(uid, sid, kind, ref, session, reply, saved, time)
    SELECT uid, sid, 'order', id, (SELECT hash FROM session WHERE session.uid = pay_order.uid AND kind = 'player'), reply, state = 'closed', paid
        FROM pay_order WHERE state IN ('granted', 'closed');
UPDATE pay_order SET state = 'paid' WHERE state IN ('granted', 'closed');
CREATE INDEX claim_old ON claim(ends) WHERE ends IS NOT NULL;
CREATE INDEX order_unpaid ON pay_order(created) WHERE state = 'new';
CREATE INDEX mail_old ON mail(created);
CREATE INDEX code_old ON gift_code(ends);

ALTER TABLE board ADD COLUMN strength REAL DEFAULT 0;
ALTER TABLE settled ADD COLUMN next INT;
CREATE TABLE lord(uid INT, sid INT, main TEXT, time INT, PRIMARY KEY(uid, sid));
INSERT INTO lord SELECT uid, sid, main, 0 FROM bot_lord;
DROP TABLE bot_lord;
CREATE INDEX lord_old ON lord(time);

CREATE INDEX daily_old ON daily(day);
CREATE INDEX war_old ON war(day);
CREATE INDEX run_old ON war_run(day);
CREATE INDEX wait_old ON chat_wait(time);
CREATE INDEX friend_apply_old ON friend_apply(time);
CREATE INDEX guild_apply_old ON guild_apply(time);
CREATE INDEX gm_log_old ON gm_log(time);
CREATE INDEX stat_old ON stat(time);
`;

/** The goods in saves that were replaced by an earlier one, for the case that such a save is restored in turn. */
const HELD = "CREATE TABLE held(uid INT, sid INT, no INT, kind TEXT, ref TEXT, PRIMARY KEY(uid, sid, no, kind, ref)) WITHOUT ROWID";

/**
 * Guild chat, channel 2, gets its guild from the second element of `content` in the stored JSON
 * record; lines of other channels keep 0. An index cannot gain a column in place, so `board_score`
 * is dropped before it is created again, with `grown` as the last tie-breaker after score and
 * time. Existing board rows get 999 there.
 */
const FIFTH = `
ALTER TABLE chat_line ADD COLUMN guild INT DEFAULT 0;
UPDATE chat_line SET guild = record ->> '$.content[1]' WHERE channel = 2;
DROP INDEX line_sid;
CREATE INDEX line_guild ON chat_line(guild, sid, channel);

ALTER TABLE board ADD COLUMN grown INT DEFAULT 999;
DROP INDEX board_score;
CREATE INDEX board_score ON board(idx, sid, season, score DESC, time, grown);

-- 18 also stood for players who had proved nothing
UPDATE account SET age = 0 WHERE age = 18;
`;

/** Tables whose ids are stored elsewhere too, each with the highest id stored there. */
const REMEMBERED = {
    account: "0",
    mail: "(SELECT max(CAST(ref AS INT)) FROM claim WHERE kind = 'mail')",
    guild: "(SELECT max(CAST(ref AS INT)) FROM claim WHERE kind = 'guild')",
    chat_wait: "0",
};

/** Makes the primary key AUTOINCREMENT, so that ids of deleted rows are not reused. */
function countUp(db: Database.Database, table: string, remembered: string): void {
    // Finds the table's own definition and those of its indexes. The comparison in ORDER BY yields
    // 0 for the table and 1 for an index, so the table comes first. Indexes that SQLite makes by
    // itself for a UNIQUE constraint have no SQL; they are left out here and come back with the
    // table's definition.
    const definitions = db
        .prepare("SELECT sql FROM sqlite_master WHERE tbl_name = ? AND sql IS NOT NULL ORDER BY type = 'index'")
        .all(table);
    // These texts must be read before the renaming, which changes the stored table name. They
    // include columns that earlier steps added with ALTER TABLE, in their present order, on which
    // the `SELECT *` below depends.
    const [own, ...indexes] = (definitions as { sql: string }[]).map(({ sql }) => sql);
    // The old indexes move along with the renamed table and keep their names until it is dropped,
    // so they can be created again only after that. Dropping `former` also frees its name for the
    // next call. At last the counter is set to the highest id in the table or remembered
    // elsewhere: if the mails end at 40 but a claim refers to mail 57, it becomes 57 and the next
    // mail gets 58. For an empty table both `coalesce` calls fall back to 0.
    db.exec(`ALTER TABLE ${table} RENAME TO former;
        ${own.replace("INTEGER PRIMARY KEY", "INTEGER PRIMARY KEY AUTOINCREMENT")};
        INSERT INTO ${table} SELECT * FROM former;
        DROP TABLE former;
        ${indexes.join(";")};
        DELETE FROM sqlite_sequence WHERE name = '${table}';
        INSERT INTO sqlite_sequence(name, seq) SELECT '${table}', max(coalesce(max(rowid), 0), coalesce(${remembered}, 0)) FROM ${table}`);
}

/** Computes the keys of names anew, as `nameKey` changes. Existing names stay, even if their keys are equal now. */
function renewKeys(db: Database.Database): void {
    // Table and column names are put into the SQL text, as they cannot be bound as parameters, so
    // they have to be constants like these.
    for (const [table, name] of [
        ["role", "nickname"],
        ["guild", "name"],
    ]) {
        // by server and name, as these have an index
        const write = db.prepare(`UPDATE ${table} SET name_key = ? WHERE sid = ? AND ${name} = ?`);
        // Loads all rows before the first update, so that no query is still walking through the
        // table while it changes.
        const rows = db.prepare(`SELECT sid, ${name} AS value, name_key AS known FROM ${table}`).all();
        for (const { sid, value, known } of rows as { sid: number; value: string; known: string | null }[]) {
            // The key comes from a JavaScript function, which is why one UPDATE in SQL cannot do
            // this for the whole table.
            const key = nameKey(value);
            // Only changed keys are written. Just after `SECOND` has added the column, `known` is
            // null in all rows; in the later run most may match already. Server and name are
            // unique together in both tables, so a write changes one row.
            if (key !== known) write.run(key, sid, value);
        }
    }
}

/** The migration from each version to the next; released ones must not be changed. */
const STEPS: ((db: Database.Database) => void)[] = [
    db => db.exec(TABLES),
    db => {
        // Within `SECOND` the order matters too: granted and closed orders become claims, with
        // `saved` 1 for closed ones and 0 for granted ones, before both states are overwritten
        // with "paid". As `ends` is filled in before that, the claims of these orders keep null
        // there and have no end.
        db.exec(SECOND);
        // Has to follow the SQL, which adds the `name_key` columns.
        renewKeys(db);
    },
    db => {
        // Each table listed must be declared with exactly `INTEGER PRIMARY KEY`, as `countUp`
        // replaces that text.
        for (const [table, remembered] of Object.entries(REMEMBERED)) countUp(db, table, remembered);
    },
    db => db.exec(HELD),
    db => {
        db.exec(FIFTH);
        // Rows may still carry keys that an earlier `nameKey` computed when the second step ran.
        // On a new database both runs find no rows.
        renewKeys(db);
    },
];

/**
 * SQLite keeps this number in the database file, and it is 0 in a new one, so that all steps run
 * there.
 */
const versionOf = (db: Database.Database): number => (db.prepare("PRAGMA user_version").get() as { user_version: number }).user_version;

/** Whether the database has the tables of these sources, neither older nor newer ones. */
export const isCurrent = (db: Database.Database): boolean => versionOf(db) === STEPS.length;

/** Migrates the database in one transaction. The version is read again inside, as a second process may do the same at this moment. */
export function upgrade(db: Database.Database, to = STEPS.length): void {
    // Spares a current database the write lock. A database that is already beyond `to` is left as
    // it is, since there are no steps back.
    if (versionOf(db) >= to) return;
    // or a new index would be sorted in memory
    db.exec("PRAGMA temp_store = FILE; BEGIN IMMEDIATE");
    // BEGIN IMMEDIATE has taken the write lock, so the version cannot change any more. From
    // version 2 to 5, the steps with the indexes 2, 3 and 4 run; if another process has finished
    // the same upgrade meanwhile, the slice is empty.
    for (const step of STEPS.slice(versionOf(db), to)) step(db);
    // The version is part of the transaction, so it becomes visible together with the new tables.
    // The temporary storage is switched outside of it, as SQLite can refuse that change within a
    // transaction.
    db.exec(`PRAGMA user_version = ${to}; COMMIT; PRAGMA temp_store = DEFAULT`);
}
