import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import { ParseUtils } from "../../config/ParseUtils";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { RewardUtils } from "../../model/good/RewardUtils";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { WindowSet } from "../WindowSet";
import { ActivityPanel } from "./ActivityPanel";
import { PayFirstUI } from "./PayFirstUI";

const TAKEN = 37;
const GIFT = 4;
const HERO = 607;
const STAR = 3;
/** For who has the hero already. */
const INSTEAD = "3607&50|1701&120|1060&40|1061&20";

/** A hero and more for whoever has bought anything at all. */
export class PayFirstPanel extends ActivityPanel {
    private _ui!: PayFirstUI;
    private readonly windows = new WindowSet();

    constructor() {
        super(true);
    }

    override show(): void {
        super.show();
        this.refresh();
    }

    override layout(): void {
        super.layout();
        this._ui = new PayFirstUI();
        this.addCenter(this._ui, Layers.popLayer);
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent): void {
        if (nameType === "btnGet") this.handleGet();
        else if (nameType === "btnMall") {
            void this.windows.open("MallPanel", []);
            this.setVisible(false);
        } else this.close();
    }

    handleGet(): void {
        if (StoreProxy.instance.store.curPay.v <= 0 || MarkProxy.instance.isFinish(TAKEN)) return;
        MarkProxy.instance.addValue(TAKEN);
        const gift = ConfigGame.instance.getReward(GIFT)!;
        const heroes = HeroProxy.instance;
        if (heroes.getStarNum(HERO) >= STAR) {
            RewardUtils.addMulti([...gift, ...ParseUtils.newGroupReward(INSTEAD)], true);
            this.refresh();
            return;
        }
        if (heroes.isExist(HERO)) heroes.setHigherStar(HERO, STAR);
        else heroes.addEmploy(HERO, STAR);
        const { dialogIcon, name } = ConfigGame.instance.getRoleInfo(HERO)!;
        // By the time he has spoken, the window is gone with its button.
        DialogFrame.instance.createOne([dialogIcon, name, 1, Lang.load(601)].join("&"), () => RewardUtils.addMulti(gift, true));
    }

    override destroy(): void {
        super.destroy();
        this.windows.destroy();
    }
}
