/*
 * Lists the channels, which share one set of page addresses, and the single server that they lead
 * to.
 */
import type { ChannelInforVORow } from "../../../src/config/pay/ChannelInforVO";
import type { ServerInforVORow } from "../../../src/config/pay/ServerInforVO";

/** Web pages outside the game. */
const PAGES = { url_agreement: "agreement.html", url_privacy: "privacy.html", gamepage: "./", url_qq: "contact.html" };

export const channel: ChannelInforVORow[] = [
    { id: 0, ...PAGES },
    { id: 100, ...PAGES },
    { id: 200, ...PAGES, contact: "抄下编号和区号，到游戏中心的“联系客服”里说一声，回信进手机里的“信箱”。" },
];

/**
 * The ids of the channels above, joined by &.
 */
export const server: ServerInforVORow[] = [{ sid: 1, name: "平安城", time: "2026/01/01 10:00", channel: "0&100&200" }];
