/*
 * Lets the player pick a hero and passes the choice to the page that opened the panel. The view
 * draws the heroes from the model and sends the tapped entry back as a panel event. Meanwhile
 * `update` counts down to the next set of heroes, and a time event redraws the list.
 */
import { Countdown } from "../../config/ids/Countdown";
import { Lang } from "../../config/Lang";
import { EventName } from "../../core/EventName";
import type { IRender } from "../../core/IRender";
import type { PanelEvent } from "../../core/PanelEvent";
import { TweenPanel } from "../../core/panel/TweenPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { DivineTokenVO } from "../../model/town/DivineTokenVO";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { DivineChooseUI } from "./DivineChooseUI";
import type { DivinePanel } from "./DivinePanel";
import { DivineText } from "./DivineText";

/** The heroes of whom one is chosen for the divination of tokens. */
export class DivineChoosePanel extends TweenPanel<DivineChooseUI> implements IRender {
    protected override readonly view = DivineChooseUI;
    private readonly boardTime = TimeProxy.instance.row(Countdown.DIVINE_HEROES);

    /**
     * Asks for no more of the page than the one method that receives the choice.
     */
    constructor(private readonly page: Pick<DivinePanel, "confirmChoose">) {
        super(true, 1, "UI_SCREEN_BG2_jpg");
        // Closing makes no sound of its own; a choice plays its confirmation in `onPanel`.
        this.sound_close = null;
    }

    override layout(): void {
        super.layout();
        this.animate("always");
        this.listen(EventName.REFRESH_TIME, this.refresh);
    }

    override show(): void {
        super.show();
        this.refresh();
    }

    update(): void {
        if (this.isOpen)
            this._ui.txtTime.text = Lang.load(DivineText.NEW_HEROES_IN, null, TxtUtils.convertTimeDHMS(this.boardTime.leftTime));
    }

    private refresh(): void {
        // The time event can arrive while the panel is closed, when there is nothing to redraw.
        if (!this.isOpen) return;
        this._ui.refresh();
        this.update();
    }

    /**
     * The event's name is not checked, because the view itself sends only "selectItem", with the
     * tapped entry as data.
     */
    override onPanel({ data }: PanelEvent<DivineChooseUI, DivineTokenVO>): void {
        this.page.confirmChoose(data);
        this.close();
        SoundManager.audio.play("AUDIO_CONFIRM");
    }
}
