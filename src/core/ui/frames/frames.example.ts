/**
 * Maps names of views to functions that open them with sample data, such as GOODS and RULES.
 * Nothing opens until a function is called, and each goes through the frame's shared instance.
 */
const reward = (id: number, amount: number): RewardVO => new RewardVO(id, amount);

export default {
    CONFIRM_UI: () =>
        ConfirmFrame.instance.create(`虎牢关已被攻下，缴获粮草 ${TxtUtils.setColor("12,800", "99ff00")} 石。<br>主公不在时，张飞又把酒窖搬空了。`),
    PROMPT_UI: () => PromptFrame.instance.create(Lang.load(548, "ffff00", 1280, 16, "招贤令"), null),
    BACKSTAGE_UI: () => BackstageFrame.instance.create(),
    SERVER_TIP_UI: () => ServerTipFrame.instance.initilize(0, null, true),
    // Amounts go to goods by index: 12,800,000 of good 1000, 3 of good 1300. A good past the end
    // of the list gets 1.
    REWARD_GET_UI: () => RewardGetFrame.instance.create(GOODS.map((good, i) => reward(good.id, [12_800_000, 3, 1, 20, 50, 1, 99][i] ?? 1))),
    DIALOG_UI: () =>
        DialogFrame.instance.create([
            new DialogData(["ROLE_ICON601", "刘备", 1, "二弟、三弟，今日桃花开得正好。我们先结拜，再商量谁去买酒。"]),
            new DialogData(["ROLE_ICON603", "张飞", 0, "俺去！俺认得路。"]),
        ]),
    // Good 1300, the one entry with a shop_price.
    QUICK_BUY_UI: () => QuickBuyFrame.instance.initilize(GOODS[1]),
    HELP_TIP: () => HelpFrame.instance.create(RULES, 1, false),
    TROUBLE_NOTICE_UI: () => {
        TroubleFrame.addTip(`矿洞挖到了底，${TxtUtils.setColor("收获 12 块晶石", "99ff00")}。`);
        TroubleFrame.addTip("镖车已到许昌，镖头说路上只丢了一只鞋。");
        TroubleFrame.addTip(`${TxtUtils.setColor("洛阳", "ffff00")}的百姓说，市集里有一头牛在讲价。`);
        TroubleFrame.instance.initilize();
    },
};
