import type { ChannelInforVORow } from "../../../src/config/pay/ChannelInforVO";
import type { ServerInforVORow } from "../../../src/config/pay/ServerInforVO";

/** Pages that stand beside the game. */
const PAGES = { url_agreement: "agreement.html", url_privacy: "privacy.html", gamepage: "./", url_qq: "contact.html" };

export const channel: ChannelInforVORow[] = [0, 100, 200].map(id => ({ id, ...PAGES }));

export const server: ServerInforVORow[] = [{ sid: 1, name: "平安城", time: "2026/01/01 10:00", channel: "0&100&200" }];
