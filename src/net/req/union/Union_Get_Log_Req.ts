/*
 * Turns log entries into a single text with one line per entry, which callers receive instead of
 * the raw array.
 */
import { TimeData } from "../../../core/utils/TimeData";
import { UnionOperateReq } from "./UnionOperateReq";

/** Fetches what happened in the guild, the latest first. */
export class Union_Get_Log_Req extends UnionOperateReq<"union_getlog", string> {
    constructor() {
        super("union_getlog");
    }

    override confirmData(entries: string[]): void {
        // An entry is a time, "&" and a text: "T&joined" is sorted by T and shown as "T joined".
        // Empty or non-string entries are dropped first, as split would fail on a non-string.
        const lines = entries
            .filter(entry => typeof entry === "string" && entry)
            .map(entry => ({ time: TimeData.parse(entry.split("&")[0]), text: entry.replace("&", " ") }));
        lines.sort((a, b) => b.time - a.time);
        this.finish(lines.map(line => line.text).join("\n"));
    }
}
