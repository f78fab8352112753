/** Bots and their boards live beside the players; uid and sid 0 in a mail mean everyone. */
export const SCHEMA = `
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
