import { closeSync, fdatasync, openSync } from "node:fs";
import { dirname } from "node:path";
import { Worker } from "node:worker_threads";
import Database from "libsql";
import { upgrade } from "./schema";

type Value = string | number | null;

interface Waiting {
    done: () => void;
    fail: (error: unknown) => void;
}

/** Work that waits because another process is writing. */
interface Blocked {
    attempt: () => void;
    fail: (error: unknown) => void;
    since: number;
}

/** Milliseconds that work may wait, and how much work may wait at once. */
const LONGEST_BLOCK = 10_000;
const MOST_BLOCKED = 1000;

/**
 * Runs WAL checkpoints in a thread, as they take too long for the main one. The thread is told to end itself, as
 * terminating it while it opens the database ends the whole process.
 */
const TIDY = `
const { parentPort, workerData } = require("node:worker_threads");
const db = new (require("libsql"))(workerData);
db.exec("PRAGMA busy_timeout = 5000; PRAGMA synchronous = NORMAL");
parentPort.on("message", goesOn => {
    if (goesOn) return db.exec("PRAGMA wal_checkpoint(PASSIVE)");
    db.close();
    parentPort.close();
});`;
/** Commits between two checkpoints. */
const TIDY_COMMITS = 50;

/** Work that was committed together. */
interface Batch {
    waiting: Waiting[];
    later: (() => void)[];
}

/** The database. Concurrent work shares a transaction, and its promises resolve once that is on the disk. */
export class Store {
    private readonly db: Database.Database;
    private readonly statements = new Map<string, Database.Statement>();
    private waiting: Waiting[] = [];
    private later: (() => void)[] = [];
    private writing = false;
    /** File descriptor of the write-ahead log; 0 for a database in memory. */
    private readonly log: number = 0;
    private tidy: Worker | null = null;
    private commits = 0;
    private committed: Batch[] = [];
    private syncing = false;
    /** Another process is writing, so this transaction can only read. */
    private readsOnly = false;
    private blocked: Blocked[] = [];
    /** What the current work has to take back in memory if it is blocked. */
    private undone: (() => void)[] = [];

    constructor(private readonly file: string) {
        // an upgrade sorts in a temporary file, and no other folder has to be writable
        process.env.SQLITE_TMPDIR ??= dirname(file);
        this.db = new Database(file);
        for (const line of [
            "page_size = 16384",
            "journal_mode = WAL",
            "synchronous = NORMAL",
            "busy_timeout = 5000",
            "wal_autocheckpoint = 10000",
        ])
            this.db.exec(`PRAGMA ${line}`);
        upgrade(this.db);
        // a busy timeout blocks the whole server; `write` retries instead
        this.db.exec("PRAGMA busy_timeout = 0");
        if (file === ":memory:") return;
        this.log = openSync(`${file}-wal`, "r+");
    }

    get<T>(sql: string, ...values: Value[]): T | null {
        return (this.statement(sql).get(values) as T | undefined) ?? null;
    }

    all<T>(sql: string, ...values: Value[]): T[] {
        return this.statement(sql).all(values) as T[];
    }

    /** Returns the number of changed rows. */
    run(sql: string, ...values: Value[]): number {
        return this.statement(sql).run(values).changes;
    }

    /**
     * Does the work completely or not at all; resolves once it is durable. Only work that writes waits for another process that does: it
     * is rolled back and runs again. So what it changes in memory has to wait for `after`, or be taken back by `undo`.
     */
    write<T>(work: () => T): Promise<T> {
        return new Promise((done, fail) => {
            const since = performance.now();
            const attempt = () => {
                if (!this.isOpen) return fail(new Error("the database is closed"));
                if (!this.writing) this.begin();
                const hooks = this.later.length;
                this.undone = [];
                this.run("SAVEPOINT work");
                try {
                    const result = work();
                    this.run("RELEASE work");
                    this.waiting.push({ done: () => done(result), fail });
                } catch (error) {
                    this.later.length = hooks;
                    this.run("ROLLBACK TO work");
                    this.run("RELEASE work");
                    if (!this.readsOnly || codeOf(error) !== "SQLITE_READONLY") return fail(error);
                    for (const step of this.undone) step();
                    this.block({ attempt, fail, since }, error);
                }
            };
            attempt();
        });
    }

    private begin(): void {
        try {
            this.db.exec("BEGIN IMMEDIATE");
        } catch (error) {
            if (codeOf(error) !== "SQLITE_BUSY") throw error;
            this.db.exec("BEGIN; PRAGMA query_only = 1");
            this.readsOnly = true;
        }
        this.writing = true;
        setImmediate(() => this.flush());
    }

    private block(one: Blocked, error: unknown): void {
        if (this.blocked.length >= MOST_BLOCKED || performance.now() - one.since > LONGEST_BLOCK) one.fail(error);
        else if (this.blocked.push(one) === 1) setTimeout(() => this.unblock(error), 50);
    }

    /** Retries the blocked work if the other process has finished. */
    private unblock(error: unknown): void {
        const { blocked } = this;
        this.blocked = [];
        this.flush();
        try {
            if (this.isOpen) this.begin();
        } catch (fault) {
            for (const one of blocked) one.fail(fault);
            return;
        }
        for (const one of blocked) this.readsOnly ? this.block(one, error) : one.attempt();
    }

    /** Registers a hook that runs once the current work is durable, and never if it fails. */
    after(hook: () => void): void {
        this.later.push(hook);
    }

    /** Registers what takes back a change in memory if the current work has to run again; a refusal leaves the change. */
    undo(step: () => void): void {
        this.undone.push(step);
    }

    get isOpen(): boolean {
        return this.db.open;
    }

    /** Merges the write-ahead log, so that the database is a single file that can be copied. */
    close(): void {
        if (!this.isOpen) return;
        this.flush();
        this.tidy?.postMessage(false);
        this.db.exec("PRAGMA busy_timeout = 5000; PRAGMA wal_checkpoint(TRUNCATE)");
        this.db.close();
        if (this.log && !this.syncing) closeSync(this.log);
    }

    private flush(): void {
        if (!this.writing) return;
        const { waiting, later } = this;
        this.waiting = [];
        this.later = [];
        this.writing = false;
        try {
            this.run("COMMIT");
            if (this.readsOnly) this.db.exec("PRAGMA query_only = 0");
            this.readsOnly = false;
        } catch (error) {
            if (this.db.inTransaction) this.run("ROLLBACK");
            for (const one of waiting) one.fail(error);
            return;
        }
        if (++this.commits % TIDY_COMMITS === 0 && this.log) this.tidyUp();
        this.committed.push({ waiting, later });
        this.sync();
    }

    private tidyUp(): void {
        if (!this.tidy) {
            this.tidy = new Worker(TIDY, { eval: true, workerData: this.file });
            // without the thread, SQLite runs checkpoints itself, but later
            this.tidy.on("error", error => console.error("database:", error)).unref();
        }
        this.tidy.postMessage(true);
    }

    /** Flushes commits to the disk while further work goes on. */
    private sync(): void {
        if (this.syncing) return;
        const batches = this.committed;
        this.committed = [];
        if (!this.log) {
            finish(batches, null);
            return;
        }
        this.syncing = true;
        fdatasync(this.log, error => {
            this.syncing = false;
            finish(batches, error);
            if (this.committed.length) this.sync();
            else if (!this.isOpen) closeSync(this.log);
        });
    }

    private statement(sql: string): Database.Statement {
        let statement = this.statements.get(sql);
        if (!statement) {
            statement = this.db.prepare(sql);
            this.statements.set(sql, statement);
        }
        return statement;
    }
}

const codeOf = (error: unknown): unknown => (error as { code?: unknown }).code;

function finish(batches: Batch[], error: Error | null): void {
    for (const { waiting } of batches) for (const one of waiting) error ? one.fail(error) : one.done();
    if (!error) for (const { later } of batches) for (const hook of later) hook();
}
