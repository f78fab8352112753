import type { IndentInforVO } from "../../config/pay/IndentInforVO";
import type { PanelEvent } from "../../core/PanelEvent";
import { RewardVO } from "../../model/good/RewardVO";
import { IndentProxy } from "../../model/pay/IndentProxy";
import type { MallGrowVO } from "../../model/pay/MallGrowVO";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { AMallTabPanel } from "./AMallTabPanel";
import { MallGrowUI } from "./MallGrowUI";

const FUND = 3;
const INGOT = 1001;

/** The growth fund, bought once, which pays for every area won. */
export class MallGrowPanel extends AMallTabPanel {
    private _ui!: MallGrowUI;

    override layout(): void {
        super.layout();
        this._ui = new MallGrowUI(this.product);
        this.addUI(this._ui);
    }

    private get product(): IndentInforVO {
        return IndentProxy.instance.getInfo(FUND)!;
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType, data }: PanelEvent<MallGrowVO>): void {
        if (nameType === "btnBuy") this.buy(this.product);
        else this.take(data);
    }

    protected override handleBought(): void {
        super.handleBought();
        EffectManager.addScreenColor(0xffffff, 500, "AUDIO_STAR");
    }

    private take({ isAreaFinish, hasGet, status, baseInfo }: MallGrowVO): void {
        if (!StoreProxy.instance.store.isGrow) {
            EffectManager.addPopLang(594);
            return;
        }
        if (!isAreaFinish || hasGet) return;
        status.setv(1);
        this.claim([new RewardVO(INGOT, baseInfo.rewardNum)]);
    }
}
