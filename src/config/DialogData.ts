/** Speaker's picture key, shown name, 1 for the left side, and what is said. */
export type DialogLine = [id: string, name: string, left: string | number, content: string];

/** One line of a dialogue. */
export class DialogData {
    readonly id: string;
    readonly name: string;
    readonly left: boolean;
    readonly content: string;

    constructor(line: string | DialogLine) {
        const [id, name, left, ...content] = typeof line === "string" ? line.split("&") : line;
        this.id = id;
        this.name = name;
        this.left = Number(left) === 1;
        // The text itself may contain "&", as in escaped names.
        this.content = content.join("&");
    }

    /** The portrait looks towards the other speaker. */
    get isFilp(): boolean {
        return !this.left && this.id !== "SECRET";
    }
}
