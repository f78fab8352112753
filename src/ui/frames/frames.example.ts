/*
 * Maps names of views to functions that open them with sample content, so that a view can be
 * looked at without playing up to it. Each entry stands alone and does nothing until it is called.
 * Some entries prepare data first, such as an asset group or a new game with one hero, and open
 * their view after that.
 */
import { Good } from "../../config/ids/Good";
import { Hero } from "../../config/ids/Hero";
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { LoadPanel } from "../../core/load/LoadPanel";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { GoodProxy } from "../../model/good/GoodProxy";
import { RewardVO } from "../../model/good/RewardVO";
import { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordProxy } from "../../model/lord/LordProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { UiText } from "../UiText";
import { BackstageFrame } from "./BackstageFrame";
import { ConfirmFrame } from "./ConfirmFrame";
import { DialogFrame } from "./DialogFrame";
import { HelpFrame } from "./HelpFrame";
import { PromptFrame } from "./PromptFrame";
import { QuickBuyFrame } from "./QuickBuyFrame";
import { RewardGetFrame } from "./RewardGetFrame";
import { ServerTipFrame } from "./ServerTipFrame";
import { TroubleFrame } from "./TroubleFrame";

/**
 * Takes the first `count` ids, at most the twelve listed, and makes each amount nine times the one
 * before: 12, 108, 972 and so on. With a count of 7 the last is 12 × 9^6 = 6377292, so short and
 * long numbers appear side by side.
 */
const rewards = (count: number): RewardVO[] =>
    [1001, 1000, 1016, 1028, 1032, 1103, 1060, 1011, 1015, 1020, 1030, 1061].slice(0, count).map((id, i) => new RewardVO(id, 12 * 9 ** i));

const RULES = [
    "一、每日可挑战三次，零点恢复。",
    "二、胜者得积分，败者得教训；两样都算在军功里。",
    "三、同一位对手一天只能挑战一次，再去他就躲起来了。",
    "四、每周一清晨结算，奖励由信使送到府上。信使怕狗，请主公把狗拴好。",
];

export default {
    CONFIRM_UI: () =>
        ConfirmFrame.instance.create(
            `虎牢关已被攻下，缴获粮草${TxtUtils.setColor("12800石", Ink.good)}。<br>主公不在时，张飞又把酒窖搬空了。`,
        ),
    LOAD_UI: () => {
        // Both callbacks name the panel that is still being built, so they must not run inside its
        // constructor.
        const panel = new LoadPanel(
            0.5,
            () => panel.destroy(),
            () => panel.destroy(),
        );
        panel.show();
        panel.onProgress("正在调台", 7, 10);
        panel.showFailure();
    },
    PROMPT_UI: () => PromptFrame.instance.create(Lang.load(UiText.ASK_BUY_GOOD, Ink.accent, 1280, 16, "祖传酱缸"), null),
    BACKSTAGE_UI: () => BackstageFrame.instance.create(),
    // The delay of 0 shows the notice without a timer, null takes the default text, and true runs
    // create within the same call.
    SERVER_TIP_UI: () => ServerTipFrame.instance.initilize(0, null, true),
    // The frame is created in the callback, so it waits for checkGroup to answer for the asset
    // group.
    REWARD_GET_UI: () => AssetDict.checkGroup(ConstData.GROUP_HOME, () => RewardGetFrame.instance.create(rewards(7))),
    DIALOG_UI: () =>
        DialogFrame.instance.createOne(
            "ROLE_ICON602&张飞&0&哥哥只管结拜，买酒的事交给俺。俺认得路，也认得掌柜，掌柜也认得俺，所以他今天可能不开门。",
        ),
    QUICK_BUY_UI: () => QuickBuyFrame.instance.initilize(GoodProxy.instance.row(Good.OLD_JAR)),
    HELP_TIP: () => HelpFrame.instance.create(RULES.join("<br>"), 1, false),
    TROUBLE_NOTICE_UI: () => {
        // Has to come before vo is read, so that the hero is added to the lord's data as startNew
        // leaves it.
        StoreProxy.instance.startNew();
        const { vo } = LordProxy.instance;
        vo.hero.addNew(new HeroGameVO(Hero.FIRST, vo));
        TroubleFrame.addTip(TxtUtils.setColor("藏宝地挖到了底，东西都堆在院子里。", Ink.good));
        TroubleFrame.addTip("镖车已到许昌，镖头说路上只丢了一只鞋。");
        TroubleFrame.addTip(`${TxtUtils.setColor("洛阳", Ink.accent)}市集上有一头牛在跟人讲价。`);
        // With the three lines above this makes eight, if the list was empty. A second run adds
        // them anew, since show empties the list.
        for (const name of ["赵云", "关羽", "张飞", "马超", "黄忠"]) TroubleFrame.addTip(`${name}在校场练到了77级。`);
        // Calls show directly, which passes by the one-second wait and the scene check of
        // initilize.
        TroubleFrame.instance.show();
    },
};
