import type { ListScroller } from "../core/comp/ListScroller";
import type { BasePanel } from "../core/panel/BasePanel";
import type { LayoutEUI } from "../core/panel/LayoutEUI";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { ChatData } from "../model/chat/ChatData";
import { GoodProxy } from "../model/good/GoodProxy";
import { RewardVO } from "../model/good/RewardVO";
import { RankData } from "../net/req/rank/RankData";
import { GmMassPanel } from "./mail/GmMassPanel";
import { GmChatPanel } from "./tools/GmChatPanel";
import { GmRankPanel } from "./tools/GmRankPanel";

const goods = (): RewardVO[] => GoodProxy.instance.configs.slice(0, 7).map(({ id }, i) => new RewardVO(id, 10 ** i));

/** A tool of the staff with something in its list. */
function fill<View extends LayoutEUI & { scroll: ListScroller<never> }>(panel: BasePanel, list: unknown[]): void {
    panel.show();
    (panel.UI as View).scroll.dataList = list as never[];
}

export default {
    GM_UI: () => void SceneManager.instance.jump(SceneID.GM, { isLogin: true }),
    GM_MASS_UI: () => fill(new GmMassPanel(), goods()),
    GM_RANK_UI: () =>
        fill(
            new GmRankPanel(),
            Array.from(
                { length: 20 },
                (_, i) => new RankData(i + 1, { value: 100_000 + i, score: 2_480_000, extra: '["南宫破军大将",1234567,"3天04小时",648]' }),
            ),
        ),
    GM_CHAT_UI: () =>
        fill(
            new GmChatPanel(),
            Array.from(
                { length: 12 },
                (_, i) =>
                    new ChatData({
                        ...{ sid: 1, uid: 100_000 + i, time: "2026-05-10 20:15:04" },
                        content: [0, 0, "南宫破军大将", "有人带我打首领吗？我出力气，你们出武将。谢谢各位大哥大姐！", 60, 12],
                    }),
            ),
        ),
};
