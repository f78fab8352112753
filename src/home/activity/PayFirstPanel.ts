import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { Hero } from "../../config/ids/Hero";
import { Reward } from "../../config/ids/Reward";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import type { PanelEvent } from "../../core/PanelEvent";
import { RewardUtils } from "../../model/good/RewardUtils";
import { RewardVO } from "../../model/good/RewardVO";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { RewardGetFrame } from "../../ui/frames/RewardGetFrame";
import { WindowSet } from "../WindowSet";
import { ActivityPanel } from "./ActivityPanel";
import { ActivityText } from "./ActivityText";
import { PayFirstUI } from "./PayFirstUI";

const STAR = 3;
/** For who has the hero already. */
const INSTEAD = [
    [Good.ZHAO_YUN_TOKEN, 50],
    [Good.HERO_SOUL, 120],
    [Good.GRAIN, 40],
    [Good.TRAIN_ORDER, 20],
];

/** A hero and more for whoever has bought anything at all. */
export class PayFirstPanel extends ActivityPanel<PayFirstUI> {
    protected override readonly view = PayFirstUI;
    private readonly windows = new WindowSet();

    constructor() {
        super(true);
    }

    override show(): void {
        super.show();
        this.refresh();
    }

    protected refresh(): void {
        this._ui.refresh();
    }

    override onPanel({ nameType }: PanelEvent<PayFirstUI>): void {
        if (nameType === "btnGet") this.handleGet();
        else if (nameType === "btnMall") {
            void this.windows.open("MallPanel", []);
            this.setVisible(false);
        } else this.close();
    }

    handleGet(): void {
        if (StoreProxy.instance.store.curPay.v <= 0 || MarkProxy.instance.isFinish(Counter.FIRST_PAY_GIFT)) return;
        MarkProxy.instance.addValue(Counter.FIRST_PAY_GIFT);
        const gift = row("reward", Reward.FIRST_PAY_GIFT).list;
        const heroes = HeroProxy.instance;
        if (heroes.getStarNum(Hero.ZHAO_YUN) >= STAR) {
            RewardUtils.addMulti([...gift, ...INSTEAD.map(([id, amount]) => new RewardVO(id, amount))], true);
            this.refresh();
            return;
        }
        if (heroes.isExist(Hero.ZHAO_YUN)) heroes.setHigherStar(Hero.ZHAO_YUN, STAR);
        else heroes.addEmploy(Hero.ZHAO_YUN, STAR);
        const { dialogIcon, name } = row("role", Hero.ZHAO_YUN);
        // By the time he has spoken, the window is gone with its button.
        RewardUtils.addMulti(gift, false);
        DialogFrame.instance.createOne([dialogIcon, name, 1, Lang.load(ActivityText.FIRST_GIFT_HERO)].join("&"), () =>
            RewardGetFrame.instance.create(gift),
        );
    }

    override destroy(): void {
        super.destroy();
        this.windows.destroy();
    }
}
