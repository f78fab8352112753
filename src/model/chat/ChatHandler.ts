import type { ChatData } from "./ChatData";

/** The lines of one channel, in order of arrival. */
export class ChatHandler {
    list: ChatData[] = [];
    private callback: ((line: ChatData) => void) | null = null;
    private owner: unknown = null;

    constructor(readonly type: number) {}

    initilize(callback: ((line: ChatData) => void) | null, owner: unknown): void {
        this.callback = callback;
        this.owner = owner;
    }

    addData(line: ChatData): void {
        this.list.push(line);
        this.callback?.call(this.owner, line);
    }

    /** After a break in the line: what there is to read by now. */
    renew(lines: readonly ChatData[]): void {
        this.list.splice(0, this.list.length, ...lines);
        if (lines.length) this.callback?.call(this.owner, lines[lines.length - 1]);
    }

    clean(): void {
        this.list = [];
    }
}
