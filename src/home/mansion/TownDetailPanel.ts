/*
 * Appoints and dismisses the governor of one town. Hiring goes from the button through a stock
 * check and the list of candidates to confirmHire(); firing goes through a stock check and a
 * prompt to confirmFire(). Both change the model first and then share showChange(), which redraws,
 * signals and marks the town as changed. The page behind is refreshed once, on closing, if that
 * mark is set.
 */
import { DefineData } from "../../config/DefineData";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { GoodProxy } from "../../model/good/GoodProxy";
import { VassalProxy } from "../../model/hero/VassalProxy";
import type { VassalVO } from "../../model/hero/VassalVO";
import { appoint, dismiss } from "../../model/town/govern";
import type { TownVO } from "../../model/town/TownVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { MansionText } from "./MansionText";
import type { MansionTownPanel } from "./MansionTownPanel";
import { MayorChoosePanel } from "./MayorChoosePanel";
import { TownDetailUI } from "./TownDetailUI";

/** A town, where its governor is appointed and dismissed. */
export class TownDetailPanel extends TweenPanel<TownDetailUI> {
    protected override readonly view = TownDetailUI;
    /**
     * Created at the first hiring, then kept for later ones and destroyed with this window.
     */
    private choice: MayorChoosePanel | null = null;
    private changed = false;

    constructor(private readonly page: MansionTownPanel) {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    override layout(): void {
        super.layout();
        this.listen(EventName.REFRESH_ASSET, this.refresh);
    }

    /** Runs when goods change, as letters can be bought while the window is open. */
    private refresh(): void {
        // The event can also come while the window is closed, when there is nothing to redraw.
        if (this.isOpen) this._ui.refresh();
    }

    initilize(town: TownVO): void {
        this.show();
        this._ui.initilize(town);
        // The window serves many towns, so the mark of the last one is cleared.
        this.changed = false;
    }

    override onPanel({ nameType }: PanelEvent<TownDetailUI>): void {
        if (nameType === "btnHire") this.handleHire();
        else if (nameType === "btnFire") this.handleFire();
    }

    private handleHire(): void {
        // Checked before the list opens, so that nobody picks a governor without the letter for
        // it.
        if (isShort(Good.APPOINTMENT)) return;
        const { needRare } = this._ui.vo.baseInfo;
        // The rarity has to match exactly: a town that needs rarity 1 is not offered vassals of
        // rarity 2.
        const list = VassalProxy.instance.freeList.filter(({ heroInfo }) => heroInfo.rare === needRare);
        if (!list.length) {
            EffectManager.addPopLang(MansionText.NO_FREE_VASSAL);
            return;
        }
        // Passed as a plain method with its owner, since the chooser binds the two.
        this.choice ??= new MayorChoosePanel(this.confirmHire, this);
        this.choice.initilize(list);
    }

    private confirmHire(vassal: VassalVO): void {
        // The town is read from the view only now, after the pick. If appoint() refuses, nothing
        // is redrawn and the vassal says nothing.
        if (!appoint(this._ui.vo, vassal)) return;
        this.showChange("AUDIO_STAR");
        speak(vassal, Lang.DIALOG_HIRE, `+${DefineData.LOYAL_HIRE.v}`, Ink.good);
    }

    private handleFire(): void {
        if (isShort(Good.DISMISSAL)) return;
        const { name, vassalVO } = this._ui.vo;
        // The assertion relies on btnFire being offered for a town with a governor; TownDetailUI
        // shows its group by hasHero.
        const question = Lang.load(MansionText.ASK_DISMISS_GOVERNOR, Ink.accent, name, vassalVO!.roleInfo.name, DefineData.LOYAL_FIRE.v);
        PromptFrame.instance.create(question, this.confirmFire, this);
    }

    private confirmFire(): void {
        // dismiss() returns the governor it removed, who is still needed for the farewell below.
        const vassal = dismiss(this._ui.vo);
        if (!vassal) return;
        this.showChange("AUDIO_FAIL");
        speak(vassal, Lang.DIALOG_FIRE, `-${DefineData.LOYAL_FIRE.v}`, Ink.bad);
    }

    private showChange(sound: string): void {
        // Runs after the model has changed, as the view reads the governor and the letters from
        // there.
        this._ui.refresh();
        this.changed = true;
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
        SoundManager.audio.play(sound);
    }

    override close(): void {
        super.close();
        if (this.changed) this.page.refreshList();
    }

    override destroy(): void {
        super.destroy();
        this.choice?.destroy();
    }
}

function isShort(good: Good): boolean {
    // A single piece is enough. This is more than a query: when there is none, it also tells the
    // player what is lacking.
    if (GoodProxy.instance.getNum(good) > 0) return false;
    EffectManager.addLackText(good);
    return true;
}

/** Opens a dialogue in which the vassal comments on it, with the change of his loyalty. */
function speak({ roleInfo }: VassalVO, lines: readonly string[], change: string, colour: Ink): void {
    // The change arrives with its sign, such as "+5", and is merely put into words here. The lines
    // are copied because they are read-only.
    const line = ArrayUtils.randomOne([...lines]) + TxtUtils.setColor(Lang.load(MansionText.LOYALTY_CHANGE, null, change), colour);
    // The dialogue takes one string with its parts joined by "&", in the order icon, name, 0 and
    // text.
    DialogFrame.instance.createOne([roleInfo.dialogIcon, roleInfo.name, 0, line].join("&"));
}
