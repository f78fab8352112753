import { ConfigGame } from "../../config/ConfigGame";
import { DialogData } from "../../config/DialogData";
import type { Dialog } from "../../config/ids/Dialog";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { Resources } from "../../engine/Resources";
import { forget, single } from "../../engine/single";
import { DialogUI } from "./DialogUI";

/** Plays what people say to each other, line by line. */
export class DialogFrame extends CenterPanel<DialogUI> {
    protected override readonly view = DialogUI;
    static get instance(): DialogFrame {
        return single(DialogFrame);
    }

    private _list: readonly DialogData[] = [];
    private _index = 0;
    private _func: (() => void) | null = null;

    constructor() {
        super(true, 0.5);
        this.open_mask_touch = true;
    }

    /** A dialogue by its id, or its lines. */
    create(dialog: Dialog | readonly DialogData[], callback: (() => void) | null = null, owner: unknown = null, alpha = 0.5): void {
        this._list = typeof dialog === "number" ? (ConfigGame.instance.getDialog(dialog) ?? []) : dialog;
        this._func = callback?.bind(owner) ?? null;
        this._alpha = alpha;
        this._index = 0;
        // An empty dialogue calls back at once.
        if (!this._list.length) this.handleFinish();
        else {
            // Preloads the portraits of all speakers.
            for (const { id } of this._list) if (Resources.hasRes(`${id}_png`)) void Resources.getPicture(`${id}_png`);
            this.show();
            this.handleNext();
        }
    }

    /** One line: speaker's picture, name, 1 for the left side, and what is said, joined by "&". */
    createOne(line: string, callback: (() => void) | null = null, owner: unknown = null, alpha = 0.5): void {
        this.create([new DialogData(line)], callback, owner, alpha);
    }

    override onPanel(): void {
        this.handleFinish();
    }

    override onMask(): void {
        if (this._index >= this._list.length) this.handleFinish();
        else {
            this.handleNext();
            SoundManager.audio.play("AUDIO_CLICK_DIALOG");
        }
    }

    handleNext(): void {
        this._ui.showData(this._list[this._index++]);
    }

    handleFinish(): void {
        this._func?.();
        this.destroy();
    }

    override destroy(): void {
        if (!this._active) return;
        super.destroy();
        this._list = [];
        this._func = null;
        forget(DialogFrame);
    }
}
