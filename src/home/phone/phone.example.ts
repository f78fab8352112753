/*
 * Sets up sample states of the phone, one per layout name. Each entry of the exported table calls
 * open, which waits for two asset groups and then runs show. That function fills the shared
 * proxies with fixed data, opens the phone, opens the wanted app through its icon and, if asked,
 * taps a part inside it.
 */
import { App } from "../../config/ids/App";
import { ConstData } from "../../core/ConstData";
import { AssetDict } from "../../core/load/AssetDict";
import { TimeData } from "../../core/utils/TimeData";
import { PhoneProxy } from "../../model/phone/PhoneProxy";
import { HellProxy } from "../../model/unlock/HellProxy";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { MailProxy } from "../../net/req/mail/MailProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { PhoneItem } from "./PhoneItem";
import { PhonePanel } from "./PhonePanel";

/**
 * Milliseconds in a day, used to date the sample mails one day apart.
 */
const DAY = 86_400_000;

/**
 * Builds the text form of a stamp for create_time; the seconds are fixed.
 */
const dateText = (stamp: number): string => {
    const date = new TimeData(stamp);
    return `${date} ${date.hour}:${date.minute}:00`;
};

/** The phone of a lord after a few weeks, with one of its apps, on which a part may be touched. */
const open = (app = 0, part: string | null = null): void =>
    AssetDict.checkGroup(ConstData.GROUP_HOME, () => AssetDict.checkGroup(ConstData.GROUP_PHONE, () => show(app, part)));

/**
 * The data goes in before the panel is built, because the views read the proxies while they are
 * being constructed and shown.
 */
function show(app: number, part: string | null): void {
    StoreProxy.instance.startNew();
    // Months count from 0, so this is 12 June 2027 at 9:05. A fixed date keeps the samples the
    // same on whichever day they are run.
    const now = new Date(2027, 5, 12, 9, 5).getTime();
    // Both clocks get the same stamp, so that they agree on the current day.
    TimeProxy.instance.cur.stamp = TimeProxy.instance.record.stamp = now;
    HellProxy.instance.cur.setv(50);
    // Eleven values for the eleven days before the 12th, with gaps in the fourth and ninth place,
    // so that there are missed days to show.
    PhoneProxy.instance.getVO(App.SIGN).loadData = [1, 1, 1, 0, 1, 1, 1, 1, 0, 1, 1];
    PhoneProxy.instance.getVO(App.SEVEN_DAYS).loadData = [4, 1, 1];
    // With a part to touch, the mail list is left empty.
    const titles = part ? [] : ["擂台第三名", "昨晚的雷", "廖化的借条", "军团来信", "羊回来了", "还有一封"];
    MailProxy.instance.initilize(
        titles.map((title, id) => ({
            ...{ id, title, content: "主公：\n昨晚雷声太大，吓跑了三只羊。\n这些东西算是赔礼，请收下。\n羊还在找。" },
            ...{ append: ["1000&20000|1001&100|1002&5", "1001&50"][id % 2], create_time: dateText(now - id * DAY) },
        })),
    );
    const panel = new PhonePanel();
    panel.show();
    // Searches the slots of the home screen, since showModule needs the real icon for both its app
    // and its position.
    const icon = panel.UI.group.children.find(child => child instanceof PhoneItem && child.data?.baseInfo.id === app);
    // When no icon carries the id, the phone stays on its home screen.
    if (!icon) return;
    panel.showModule(icon as PhoneItem);
    // The search goes down through nested children, so a part inside a list row is found as well.
    const touched = part && panel.UI.group.getChildByLabel(part, true);
    // A made-up tap that carries just currentTarget; the cast gets this partial event past the
    // type check.
    if (touched) touched.emit("pointertap", { currentTarget: touched } as never);
}

/**
 * Several names share one state, as an item is seen inside the view that holds it.
 */
export default {
    PHONE_UI: () => open(),
    PHONE_ITEM: () => open(),
    PHONE_EXCHANGE_UI: () => open(1),
    PHONE_SIGN_UI: () => open(2),
    PHONE_SIGN_ITEM: () => open(2, "btnSign"),
    PHONE_SIGN_AMASS_ITEM: () => open(2, "btnGet"),
    PHONE_SEVEN_UI: () => open(3),
    PHONE_SEVEN_ITEM: () => open(3, "btnGet"),
    PHONE_EMAIL_UI: () => open(100),
    PHONE_EMAIL_ITEM: () => open(100, "group"),
    PHONE_CALL_UI: () => open(101),
    PHONE_WIKI_UI: () => open(102),
    PHONE_WIKI_ITEM: () => open(102),
    PHONE_ENEMY_UI: () => open(104),
    PHONE_ENEMY_ITEM: () => open(104),
};
