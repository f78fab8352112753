import { Lang } from "../../../config/Lang";
import { NetText } from "../../NetText";
import { AccountReq } from "./AccountReq";

/** Logs in by name and password, or by what another platform vouches for. */
export class Login_Req extends AccountReq<"login" | "login_third"> {
    constructor() {
        super("login");
    }

    send(third: boolean, channel: number, username: string, password: string): void {
        this.route = third ? "login_third" : "login";
        this.post({ channel, username, password }, false, 3, Lang.load(NetText.LOGGING_IN));
    }
}
