import type { PanelEvent } from "../../core/PanelEvent";
import { ask } from "../../net/ask";
import { Gm_Forbid_Req } from "../../net/req/gm/Gm_Forbid_Req";
import { emptyFields, readFields, wholeOf } from "../readFields";
import { AGmToolPanel } from "./AGmToolPanel";
import { GmForbidUI } from "./GmForbidUI";

/** Locks accounts and opens them again. */
export class GmForbidPanel extends AGmToolPanel<GmForbidUI> {
    protected override readonly view = GmForbidUI;
    private readonly request = new Gm_Forbid_Req();

    protected override reset(): void {
        emptyFields(this._ui.txtID);
    }

    override onPanel({ nameType }: PanelEvent<GmForbidUI>): void {
        if (nameType === "btnClose") this.close();
        else void this.send(nameType === "btnLock");
    }

    private async send(lock: boolean): Promise<void> {
        const filled = readFields(this._ui.txtID);
        if (filled && (await ask(this.request, wholeOf(filled[0]), lock))) this.reset();
    }
}
