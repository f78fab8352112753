import type { AGuideCmd } from "./AGuideCmd";
import type { AGuideObj } from "./AGuideObj";
import { GuideFactory } from "./GuideFactory";

/** Runs the commands of a guide's script one after the other. */
export class Cmd_Guide_Handler {
    private _list: AGuideCmd[] | null = [];
    private _cur: AGuideCmd | null = null;

    constructor(readonly obj: AGuideObj) {}

    /** Each command is its type and its fields, joined by "&". */
    initilize(script: readonly string[]): void {
        this._list = script.map(text => {
            const fields = text.split("&");
            const command = GuideFactory.newGuidCmd(fields[0]);
            command.initilize(this, fields);
            return command;
        });
    }

    execute(): void {
        this._cur = this._list?.shift() ?? null;
        this._cur?.start();
    }

    execNext(): void {
        if (!this._list) return;
        this.cleanCur();
        if (this._list.length) this.execute();
        else {
            this.obj.hideArrow();
            this.obj.isOver = true;
        }
    }

    /** Also closes what the current command has opened. */
    destroy(): void {
        const list = this._list ?? [];
        this._list = null;
        this.cleanCur();
        for (const command of list) command.detroy();
    }

    private cleanCur(): void {
        const command = this._cur;
        this._cur = null;
        command?.detroy();
    }
}
