import { WindowPanel } from "../core/panel/WindowPanel";
import { Cert_Submit_Req } from "../net/req/account/Cert_Submit_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { EffectManager } from "../ui/effects/EffectManager";
import { CertUI } from "./CertUI";
import { LoginText } from "./LoginText";

/** Asks for name and identity number, as the law requires games to check the player's age. */
export class CertPanel extends WindowPanel<CertUI> {
    protected override readonly view = CertUI;
    private readonly request = new Cert_Submit_Req();

    constructor(
        private readonly callback: () => void,
        private readonly owner: unknown = null,
    ) {
        super();
        this.request.initCallback(this.certCallback, this, () => {
            // the account has logged in elsewhere, and the title screen asks for a new login
            if (!StoreProxy.instance.cache.account) this.close();
        });
    }

    override onPanel(): void {
        const name = this._ui.txtName.text.trim();
        const number = this._ui.txtNum.text.trim();
        if (!name) EffectManager.addPopLang(LoginText.REAL_NAME_EMPTY);
        else if (number.length !== 18) EffectManager.addPopLang(LoginText.IDENTITY_LENGTH);
        else this.request.send(number, name);
    }

    private certCallback(): void {
        this.setVisible(false);
        this.callback.call(this.owner);
    }

    override destroy(): void {
        super.destroy();
        this.request.destroy();
    }
}
