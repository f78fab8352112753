/*
 * Connects the top bar of a mission with its battle. Each update copies wave and star state into
 * the view, advances the cooldown and may call the next wave by itself. Taps arrive in onPanel and
 * go to the orders, the star panel, the options or the same wave call, so the button and the
 * automatic call share one cooldown.
 */
import { BattleManager } from "../../battle/BattleManager";
import { Mission } from "../../config/ids/Mission";
import { Setting } from "../../config/ids/Setting";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { MissionProxy } from "../../model/campaign/MissionProxy";
import { OptionProxy } from "../../model/option/OptionProxy";
import { AStagePanel } from "./AStagePanel";
import { BattleMissionUI } from "./BattleMissionUI";
import { MissionOrderItem } from "./MissionOrderItem";
import type { MissionScreen } from "./MissionScreen";

/** Cooldown in seconds of the button that calls the next wave. */
const CHALLENGE = 15;

/** The top bar of a mission: waves, clock, stars, orders and the call for the next wave. */
export class BattleMissionPanel extends AStagePanel<BattleMissionUI, MissionScreen> {
    protected override readonly view = BattleMissionUI;
    /** Whether the next wave may be called automatically. */
    readonly open_jiaozhen = MissionProxy.instance.getVO(Mission.LESSONS_END)?.isComplete ?? false;
    /**
     * Created in layout, because it needs the button and the digits of the view; update and
     * destroy rely on it.
     */
    private _cool!: MissionOrderItem;

    override layout(): void {
        super.layout();
        this._cool = new MissionOrderItem(this._ui.btnOrder1, this._ui.txtOrder1, CHALLENGE);
    }

    update(): void {
        const { wave, star } = this.battle;
        this._ui.waveSeq.showWave(wave);
        // A battle without star conditions has no handler here, and the view then keeps its clock
        // and icons as they are.
        if (star) this._ui.showStars(star);
        this._cool.update();
        // The automatic call waits until the mission LESSONS_END is complete and curWave is at
        // least 2, and it ends with the battle. The button is not bound to these conditions.
        const calls = this.open_jiaozhen && !BattleManager.isEnd && wave.curWave > 1;
        if (calls && !this._cool.isCD && OptionProxy.instance.isOpen(Setting.AUTO_CHALLENGE)) this.handleJiaoZhen();
    }

    override onPanel({ nameType }: PanelEvent<BattleMissionUI>): void {
        switch (nameType) {
            case "btnOrder0":
                this.order.show();
                break;
            case "btnOrder1":
                this.handleJiaoZhen();
                break;
            case "btnOption":
                this.battle.handleOption();
                break;
            case "btnStar":
                this.starPop();
                break;
        }
    }

    /** Spawns the next wave at once. */
    handleJiaoZhen(): void {
        // This guard serves both callers: a call during the 15 seconds is dropped, not queued.
        if (this._cool.isCD) return;
        // The cooldown starts before the event goes out, so a listener that leads back here cannot
        // call a second wave.
        this._cool.startCD();
        EventManager.dispatchEvent(EventName.PACK_SNEER);
    }

    override destroy(): void {
        super.destroy();
        this._cool.destroy();
    }
}
