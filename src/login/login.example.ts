/*
 * Each entry opens one screen of the login when it is called. The title and the notice first go
 * through the check of the TITLE group and open from its callback; the other two build their panel
 * at once.
 */
import { ConstData } from "../core/ConstData";
import { AssetDict } from "../core/load/AssetDict";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { platform } from "../platform/platform";
import { AccountPanel } from "./AccountPanel";
import { HotUpdatePanel } from "./HotUpdatePanel";
import { NoticePanel } from "./NoticePanel";

/** In the game the logo's scene loads the resources of the title. */
const title = (open: () => void) => () => AssetDict.checkGroup(ConstData.TITLE, open);

export default {
    TITLE_UI: title(() => {
        // The announcements have been read.
        platform.saveLocal("version", String(ConstData.VER_CLIENT));
        // The jump is not awaited, so nothing here handles its outcome.
        void SceneManager.instance.jump(SceneID.TITLE);
    }),
    NOTICE_UI: title(() => new NoticePanel().initilize(0)),
    ACCOUNT_UI: () => {
        const panel = new AccountPanel();
        panel.show();
        panel.showAccount();
    },
    HOT_UPDATE_UI: () => new HotUpdatePanel().show(),
};
