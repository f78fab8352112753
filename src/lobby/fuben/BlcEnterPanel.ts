import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AEnterPanel } from "./AEnterPanel";
import { BlcEnterUI } from "./BlcEnterUI";
import { canPay, pay } from "./checkEntry";
import { enterBattle } from "./enterBattle";

const BATTLE = 108;
const WHITE = 0xffffff;

/** The daily climb: on to the next floor, or back to the first for a price. */
export class BlcEnterPanel extends AEnterPanel<BlcEnterUI> {
    protected readonly view = BlcEnterUI;

    constructor() {
        super();
        this.sound_show = null;
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnReset") this.handleReset();
        else if (nameType === "btnEnter" && !FubenProxy.instance.getVO(10).isFinish) void enterBattle(BATTLE, null);
    }

    private handleReset(): void {
        const { cur, curNum, leftEnterNum, curPrice } = FubenProxy.instance.getVO(10);
        if (cur.v <= 0) return;
        if (leftEnterNum <= 0) EffectManager.addPopLang(418);
        else if (canPay(curPrice)) {
            pay(curPrice);
            cur.setv(0);
            curNum.add(1);
            this._ui.initilize();
            EventManager.dispatchEvent(EventName.REFRESH_FUBEN);
            EffectManager.addScreenColor(WHITE, 500, "AUDIO_STAR");
        }
    }
}
