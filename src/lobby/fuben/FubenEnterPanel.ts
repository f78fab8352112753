import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import type { FubenNumVO } from "../../model/fuben/FubenNumVO";
import { checkEntry } from "./checkEntry";
import { enterBattle } from "./enterBattle";
import { FubenEnterUI } from "./FubenEnterUI";

/** The battles of the dungeons that need no more than this window; they are paid for when they are won. */
const LOCATIONS: Record<number, number | undefined> = { 9: 107, 11: 109 };

/** The way into a dungeon where there is nothing to choose. */
export class FubenEnterPanel extends TweenPanel {
    private _ui!: FubenEnterUI;
    private _vo!: FubenNumVO;

    initilize(dungeon: FubenNumVO): void {
        this._vo = dungeon;
        this.show();
        this._ui.initilize(dungeon);
    }

    override layout(): void {
        super.layout();
        this._ui = new FubenEnterUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") checkEntry(this._vo, () => this.confirmEnter());
    }

    confirmEnter(): void {
        const location = LOCATIONS[this._vo.baseInfo.id];
        if (location) void enterBattle(location, null);
    }
}
