/*
 * Turns each platform function into a request: the method packs its arguments into an anonymous
 * object, and Request writes that as JSON and hands it to KorvaHttpsObject with the function's
 * name. The id that comes back is passed on unchanged, so the caller can match it with the id
 * given to its ResponseDelegate.
 */
namespace LadleLane.Game;

/// <summary>The functions of the publisher's platform. Each gives the id under which its answer will come.</summary>
public static class KorvaUtillManager
{
    public const string CRYPTTEST_NAME = "cryptTest", CURRENT_NAME = "getCurrentTime", COUPON_NAME = "confirmCoupon";
    public const string MAIL_GET_NAME = "getMailList", MAIL_SEND_NAME = "sendMail", MAIL_CONFIRM_NAME = "confirmMail";

    public static int requestKorva_CryptTest(ResponseDelegate response) =>
        Request(CRYPTTEST_NAME, new { testStr = "Test", testInt = 1234, testDouble = 1234.1234 }, response);

    public static int requestKorva_GetCurentTime(ResponseDelegate response) => Request(CURRENT_NAME, new { currentTime = 0 }, response);

    /// <summary>
    /// The members' names become the names in the JSON, so listCnt leaves as listCount. Where the
    /// short form is used, as with userId, renaming the parameter changes the request.
    /// </summary>
    public static int requestKorva_GetMailList(ResponseDelegate response, string userId, int listCnt, int page) =>
        Request(MAIL_GET_NAME, new { userId, listCount = listCnt, page }, response);

    /// <summary>The platform wants the item as a text that holds JSON.</summary>
    public static int requestKorva_SendMail(ResponseDelegate response, string senderName, string recieverId, string message)
    {
        // Written by itself first: the outer writing then sees a string and puts it in quotes,
        // where an object would be nested.
        var item = KorvaUtil.jsonStrToJsonObj(new MailItem(coin: 30, cash: 10));
        return Request(MAIL_SEND_NAME, new { senderName, recieverId, message, item }, response);
    }

    public static int requestKorva_ConfirmMail(ResponseDelegate response, string strMailId, bool isDel) =>
        Request(MAIL_CONFIRM_NAME, new { mailId = strMailId, isDel }, response);

    public static int requestKorva_Coupon(ResponseDelegate response, string strUserId, string strCoupon) =>
        Request(COUPON_NAME, new { coupon = strCoupon, userId = strUserId }, response);

    /// <summary>
    /// The arguments must be something the JSON writer can write. It gives none otherwise, and the
    /// ! only quiets the compiler.
    /// </summary>
    private static int Request(string function, object arguments, ResponseDelegate response) =>
        KorvaHttpsObject.Instance.addRequest(function, KorvaUtil.jsonStrToJsonObj(arguments)!, response);
}
