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

    /** Recognises messages that the server repeats, as it does not know that they arrived. */
    has({ uid, time, dialog }: ChatData): boolean {
        return this.list.some(line => line.uid === uid && line.time === time && line.dialog === dialog);
    }

    clean(): void {
        this.list = [];
    }
}
