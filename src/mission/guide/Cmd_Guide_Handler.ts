import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { AGuideCmd } from "./AGuideCmd";
import type { AGuideObj } from "./AGuideObj";
import { AView_Guide_Cmd } from "./AView_Guide_Cmd";
import { GuideFactory } from "./GuideFactory";

/** Runs the commands of a guide's script one after the other. */
export class Cmd_Guide_Handler {
    private _list: AGuideCmd[] | null = [];
    private _cur: AGuideCmd | null = null;
    private _script: readonly string[] = [];

    constructor(readonly obj: AGuideObj) {}

    /** Each command is its type and its fields, joined by "&". */
    initilize(script: readonly string[]): void {
        this._script = script;
        this._list = script.map(text => this.create(text));
    }

    private create(text: string): AGuideCmd {
        const fields = text.split("&");
        const command = GuideFactory.newGuidCmd(fields[0]);
        command.initilize(this, fields);
        return command;
    }

    /** The view of the current command was closed too early: goes on from the last step before it whose view is open. */
    goBack(): boolean {
        if (!this._list) return false;
        for (let step = this._script.length - this._list.length - 2; step >= 0; step--) {
            const command = this.create(this._script[step]);
            if (!(command instanceof AView_Guide_Cmd) || !command.shownView) continue;
            this.cleanCur();
            this._list = this._script.slice(step).map(text => this.create(text));
            this.execute();
            return true;
        }
        return false;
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
            // the town then leads on
            EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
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
