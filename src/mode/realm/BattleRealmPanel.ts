import type { PanelEvent } from "../../core/PanelEvent";
import { ScenePanel } from "../../core/panel/ScenePanel";
import { BattleOrderPanel } from "../../mission/screen/BattleOrderPanel";
import { BattleStarPanel } from "../../mission/screen/BattleStarPanel";
import type { Battle_Realm } from "./Battle_Realm";
import { BattleRealmUI } from "./BattleRealmUI";

/** The top bar of a realm battle: stars and orders. */
export class BattleRealmPanel extends ScenePanel<BattleRealmUI> {
    protected override readonly view = BattleRealmUI;
    readonly order = new BattleOrderPanel();
    private _star: BattleStarPanel | null = null;

    constructor(private readonly battle: Pick<Battle_Realm, "star" | "handleOption">) {
        super(false);
    }

    override onPanel({ nameType }: PanelEvent<BattleRealmUI>): void {
        if (nameType === "btnOrder0") this.order.show();
        else if (nameType === "btnOption") this.battle.handleOption();
        else if (nameType === "btnStar") this.starPop();
    }

    /** Shows what the stars ask for. */
    starPop(): void {
        this._star ??= new BattleStarPanel();
        this._star.initilize(this.battle.star!.list);
    }

    /** The battle is decided. */
    clean(): void {
        this.close();
        this.order.setVisible(false);
    }

    override get UI(): BattleRealmUI {
        return this._ui;
    }

    override destroy(): void {
        super.destroy();
        this.order.destroy();
        this._star?.destroy();
    }
}
