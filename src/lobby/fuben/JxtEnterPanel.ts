/*
 * Turns the hero selected in the UI into a battle. A tap on the enter button needs a selected hero
 * and a try that is left; then the hero goes to `enterBattle` as the battle's data. The count of
 * entries is left to a callback.
 */
import { CommonText } from "../../config/CommonText";
import { Dungeon } from "../../config/ids/Dungeon";
import { HonorGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { WindowPanel } from "../../core/panel/WindowPanel";
import { Location } from "../../core/scene/Location";
import { SceneManager } from "../../core/scene/SceneManager";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { countEntry } from "../../model/fuben/useEntry";
import { EffectManager } from "../../ui/effects/EffectManager";
import { JxtEnterUI } from "./JxtEnterUI";

/** The mirror: the player chooses which of his heroes to fight copies of. */
export class JxtEnterPanel extends WindowPanel<JxtEnterUI> {
    protected override readonly view = JxtEnterUI;
    protected override readonly daily = true;

    override onPanel({ nameType }: PanelEvent<JxtEnterUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnEnter") this.handleEnter();
    }

    private handleEnter(): void {
        const dungeon = FubenProxy.instance.getVO(Dungeon.JXT);
        const { curHero } = this._ui;
        // Without a selection there is nothing to copy, so the tap ends without a message.
        if (!curHero) return;
        if (dungeon.leftEnterNum <= 0) {
            EffectManager.addPopLang(CommonText.NO_TRIES_LEFT);
            return;
        }
        // `countEntry` is wrapped in a function, so this line itself uses up no try; that happens
        // when `enterBattle` calls it.
        void SceneManager.instance.enterBattle(Location.JXT, curHero, () => countEntry(dungeon, HonorGoal.JXT));
    }
}
