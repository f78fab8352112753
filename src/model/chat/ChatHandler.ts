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

    clean(): void {
        this.list = [];
    }
}
