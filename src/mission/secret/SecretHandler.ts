/*
 * Carries out what a tapped star holds, after its dialog if it has one: a reward, a battle, a lock
 * box or the colour scene. The star is kept in a field because the dialog and the box both call
 * back without naming it. A box is kept after a miss and dropped after a success.
 */
import { Location } from "../../core/scene/Location";
import { SceneID } from "../../core/scene/SceneID";
import { SceneManager } from "../../core/scene/SceneManager";
import type { SecretVO } from "../../model/campaign/SecretVO";
import { takeOnce } from "../../model/takeOnce";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import { SecretBoxPanel } from "./SecretBoxPanel";
import type { SecretItem } from "./SecretItem";

const FUNC = { REWARD: 1, BATTLE: 2, BOX: 3, COLOR: 4 };

/** Runs the function of a tapped star. */
export class SecretHandler {
    private _star: SecretItem | null = null;
    private _box: SecretBoxPanel | null = null;
    /**
     * Goes false in destroy and never back; execute then does nothing.
     */
    private _active = true;

    execute(star: SecretItem): void {
        if (!this._active) return;
        this._star = star;
        const { dialog, canKill } = star.data.baseInfo;
        // Marked before the dialog opens, so SecretManager already ignores further taps on this
        // star.
        if (canKill) star.kill = true;
        if (dialog > 0) DialogFrame.instance.create(dialog, this.confirmExe, this);
        else this.confirmExe();
    }

    confirmExe(): void {
        const secret = this._star?.data;
        // The dialog may answer late: destroy has then cleared the star, or the secret has been
        // completed meanwhile.
        if (!secret || secret.isComplete) return;
        const { funcType } = secret.baseInfo;
        if (funcType === FUNC.REWARD) this.reward(secret);
        else if (funcType === FUNC.BATTLE) void SceneManager.instance.createBattle(Location.BAO_XIANG_GUAI, secret, false);
        else if (funcType === FUNC.BOX) this.openBox();
        else if (funcType === FUNC.COLOR) void SceneManager.instance.create(SceneID.GAMECOLOR, secret);
    }

    private openBox(): void {
        // A second try after a miss shows the same panel again.
        this._box ??= new SecretBoxPanel(this.boxCallback, this);
        this._box.show();
    }

    /**
     * Runs when the last lock is hit. The box goes first, so the next box star gets a new one;
     * then the star is marked and its reward given.
     */
    boxCallback(): void {
        this._box?.destroy();
        this._box = null;
        if (!this._star) return;
        this._star.kill = true;
        this.reward(this._star.data);
    }

    private reward({ status, rewards }: SecretVO): void {
        takeOnce(status, rewards);
    }

    update(): void {
        if (this._box?.isOpen) this._box.update();
    }

    destroy(): void {
        this._active = false;
        this._box?.destroy();
        this._box = null;
        this._star = null;
    }
}
