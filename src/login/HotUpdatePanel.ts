/*
 * Asks the player to agree to an update and then shows how the download goes. Opening the panel
 * shows the question with its button; the button swaps in the progress bar, registers for the
 * native messages and starts the download. After an error the player confirms a message, and the
 * same step runs again from its beginning.
 */
import { ConstData } from "../core/ConstData";
import { TweenPanel } from "../core/panel/TweenPanel";
import { NativeMsgManager } from "../platform/NativeMsgManager";
import { ConfirmFrame } from "../ui/frames/ConfirmFrame";
import { HotUpdateUI } from "./HotUpdateUI";

/** Has the native shell fetch new files; it restarts the app when it has them all. */
export class HotUpdatePanel extends TweenPanel<HotUpdateUI> {
    protected override readonly view = HotUpdateUI;

    constructor() {
        super(true, 0);
        this.open_mask_touch = false;
        this.sound_show = this.sound_close = null;
    }

    override show(): void {
        super.show();
        this._ui.setGroupVisible(false);
        this._ui.showTip("检测到新的版本，是否下载更新？");
    }

    override onPanel(): void {
        this._ui.setGroupVisible(true);
        this._ui.showTip("正在下载文件，将在更新完成后重启");
        // The message is JSON with the bytes loaded so far and the total, which move the bar.
        NativeMsgManager.addCallback(NativeMsgManager.UPDATE_PROCESS, answer => {
            const { cur, total } = JSON.parse(answer);
            this._ui.setProcess(cur, total);
        });
        NativeMsgManager.addCallback(NativeMsgManager.UPDATE_ERROR, () =>
            ConfirmFrame.instance.create("更新发生错误，请点击确定重试！", this.onPanel, this),
        );
        // Sent last, so that both callbacks are in place before the first message can come back.
        NativeMsgManager.sendNative(NativeMsgManager.UPDATE_START, `${ConstData.URL_RES}${ConstData.VER_SERVER}/`);
    }
}
