/*
 * Shows the main panel at once if `isLogin` is set, and otherwise the login panel, which calls
 * `showMain` on success and then closes itself. Both panels are kept so that `destroy` can end
 * them.
 */
import { BaseScene } from "../core/scene/BaseScene";
import { GmLoginPanel } from "./GmLoginPanel";
import { GmMainPanel } from "./GmMainPanel";

interface Start {
    /** The client holds a token with staff rights already. */
    isLogin: boolean;
}

/** The office of the game masters. */
export class SceneGM extends BaseScene<Start> {
    private login: GmLoginPanel | null = null;
    private main: GmMainPanel | null = null;

    protected override overShow(): void {
        if (this._param?.isLogin) {
            this.showMain();
            // `showMain` has to run first, as it assigns `main`.
            this.main!.setClosable();
        } else {
            this.login = new GmLoginPanel(() => this.showMain());
            this.login.show();
        }
    }

    showMain(): void {
        this.main = new GmMainPanel();
        this.main.show();
    }

    override destroy(): void {
        super.destroy();
        this.login?.destroy();
        this.main?.destroy();
    }
}
