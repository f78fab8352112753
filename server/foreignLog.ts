import { closeSync, openSync, readSync, renameSync, statSync } from "node:fs";

/** Where the header of a database tells whether it has ever had a write-ahead log, and the value for one that has not. */
const VERSION = 18;
const NEVER = 1;

/**
 * After a crash, SQLite applies the write-ahead log that lies beside the database, even if a backup has taken the database's place since, and
 * destroys it. A backup made by "VACUUM INTO" has never had a log, so this one is not its own: it is renamed. Call this before the process
 * opens the database.
 */
export function renameForeignLog(file: string): void {
    const log = `${file}-wal`;
    if (isEmpty(log) || isEmpty(file) || headerOf(file)[VERSION] !== NEVER) return;
    renameSync(log, `${log}.old`);
    console.log(`${file} is a backup: the log that a crash has left beside it does not belong to it, and is now ${log}.old`);
}

const isEmpty = (file: string): boolean => !statSync(file, { throwIfNoEntry: false })?.size;

function headerOf(file: string): Buffer {
    const header = Buffer.alloc(100);
    const handle = openSync(file, "r");
    readSync(handle, header);
    closeSync(handle);
    return header;
}
