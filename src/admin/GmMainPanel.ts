/*
 * Opens the window that belongs to the pressed button. A tool is created when first needed and
 * kept in `tools`, so pressing the button again shows the same window until this panel is
 * destroyed. The close button leads to the home scene instead.
 */
import type { PanelEvent } from "../core/PanelEvent";
import type { BasePanel } from "../core/panel/BasePanel";
import { ScenePanel } from "../core/panel/ScenePanel";
import { SceneID } from "../core/scene/SceneID";
import { SceneManager } from "../core/scene/SceneManager";
import { GmMainUI } from "./GmMainUI";
import { GmMailOnePanel } from "./mail/GmMailOnePanel";
import { GmMailSysPanel } from "./mail/GmMailSysPanel";
import { GmMassPanel } from "./mail/GmMassPanel";
import { GmChatPanel } from "./tools/GmChatPanel";
import { GmCopyPanel } from "./tools/GmCopyPanel";
import { GmForbidPanel } from "./tools/GmForbidPanel";
import { GmRankPanel } from "./tools/GmRankPanel";
import { GmTopicPanel } from "./tools/GmTopicPanel";

/**
 * The keys must match the button names in `GmMainUI`; a touch button without an entry would throw
 * at `new`, except `btnClose`, which is handled earlier.
 */
const TOOLS: Record<string, new () => BasePanel> = {
    btnMailSys: GmMailSysPanel,
    btnMailOne: GmMailOnePanel,
    btnMass: GmMassPanel,
    btnRank: GmRankPanel,
    btnAccount: GmForbidPanel,
    btnCopy: GmCopyPanel,
    btnTopic: GmTopicPanel,
    btnChat: GmChatPanel,
};

/** All that game masters can do, a window for each. */
export class GmMainPanel extends ScenePanel<GmMainUI> {
    protected override readonly view = GmMainUI;
    private readonly tools = new Map<string, BasePanel>();

    /** Shows the close button, when staff came here from a running game. */
    setClosable(): void {
        this._ui.btnClose.visible = true;
    }

    override onPanel({ nameType }: PanelEvent<GmMainUI>): void {
        if (nameType === "btnClose") {
            void SceneManager.instance.create(SceneID.HOME);
            return;
        }
        const tool = this.tools.get(nameType) ?? new TOOLS[nameType]();
        this.tools.set(nameType, tool);
        tool.show();
    }

    override destroy(): void {
        super.destroy();
        // The tools are windows of their own, so they are destroyed here one by one, and the map
        // is emptied so that none is shown afterwards.
        for (const tool of this.tools.values()) tool.destroy();
        this.tools.clear();
    }
}
