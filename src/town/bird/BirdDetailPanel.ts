/*
 * Runs the window of a single bird and carries out what its buttons ask for. A long tap raises the
 * bird's level, while feeding and cooking arrive through onPanel. Raising and feeding change the
 * bird in the model first, then repaint the view and send REFRESH_BIRD to the rest of the game.
 * Cooking is left to a BirdCookResultPanel, after which this window hides.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import type { LongTapCompt } from "../../core/comp/LongTapCompt";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import type { BirdVO } from "../../model/bird/BirdVO";
import { feedBird, raiseBird } from "../../model/bird/keepBirds";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PromptFrame } from "../../ui/frames/PromptFrame";
import { BirdCookResultPanel } from "./BirdCookResultPanel";
import { BirdDetailUI } from "./BirdDetailUI";
import { BirdText } from "./BirdText";

/** Cooking a bird of this quality or better needs a confirmation. */
const PRECIOUS = 4;

/** A bird with its attributes: it is raised, fed or cooked here. */
export class BirdDetailPanel extends TweenPanel<BirdDetailUI> {
    protected override readonly view = BirdDetailUI;
    private readonly result = new BirdCookResultPanel();

    constructor() {
        super();
        this.sound_show = "AUDIO_PAPER";
    }

    override layout(): void {
        super.layout();
        // Raising bypasses onPanel: the tap component calls levelUp directly and passes itself, so
        // that levelUp can stop it.
        this._ui.tap.setFunc(this.levelUp, this);
        this.listen(EventName.REFRESH_ASSET, this.refresh);
    }

    /** Runs when goods change, as food can be bought while the window is open. */
    private refresh(): void {
        // An event that arrives while the window is closed can be skipped, because initilize
        // repaints the view at the next opening.
        if (this.isOpen) this._ui.refresh();
    }

    /**
     * Passing false for cook hides the cook button, for callers that show a bird which must not be
     * cooked from here.
     */
    initilize(bird: BirdVO, cook = true): void {
        this.show();
        this._ui.initilize(bird);
        this._ui.btnCook.visible = cook;
    }

    override onPanel({ nameType }: PanelEvent<BirdDetailUI>): void {
        if (nameType === "btnFeed") this.feed();
        else if (nameType === "btnCook") this.askCook();
        else if (nameType === "btnClose") this.close();
    }

    private levelUp(tap: LongTapCompt): void {
        // raiseBird reports failure by returning false. The tap is then stopped, or holding the
        // button would keep on trying.
        if (!raiseBird(this._ui.vo)) {
            tap.stop();
            return;
        }
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_BIRD);
        EffectManager.addMovieClip("SEQ_UPGRADE_KUANG", 414, 286, this._ui, 1, 1.1);
        SoundManager.audio.play("AUDIO_SUCCESS", 0);
    }

    private feed(): void {
        const { vo } = this._ui;
        // Full health is a share of 1, so the check comes before feedBird and no feeding is tried
        // on a healthy bird.
        if (vo.hpPer >= 1) {
            EffectManager.addPopLang(BirdText.NOT_HUNGRY);
            return;
        }
        // When feedBird returns false, the view stays as it is and neither the event nor the flash
        // follows.
        if (!feedBird(vo)) return;
        this._ui.refresh();
        EventManager.dispatchEvent(EventName.REFRESH_BIRD);
        EffectManager.addScreenColor(Ink.plain, 500, "AUDIO_STAR");
    }

    /**
     * Quality 3 is cooked at once, while quality 4 and above first bring up a prompt that states
     * the level and the quality.
     */
    private askCook(): void {
        const { level, quality } = this._ui.vo;
        if (quality.v < PRECIOUS) {
            void this.cook();
            return;
        }
        // The quality indexes both the name table and the colour table, so the two must keep the
        // same order.
        const name = TxtUtils.setColor(Lang.BIRD_QUALITY_NAME[quality.v], ConstData.COLOR[quality.v]);
        const facts = Lang.load(BirdText.LEVEL_AND_QUALITY, null, TxtUtils.setColor(level.v, Ink.accent), name);
        // The panel is passed along as the context of cook, which reads the bird from this._ui
        // when the player agrees.
        PromptFrame.instance.create(`${Lang.load(BirdText.ASK_COOK)}\n${facts}`, this.cook, this);
    }

    private async cook(): Promise<void> {
        // The result panel takes a list, so a single bird goes in as an array of one.
        await this.result.cook([this._ui.vo]);
        this.setVisible(false);
    }

    override destroy(): void {
        // This panel created the result window, so it also has to destroy it.
        this.result.destroy();
        super.destroy();
    }
}
