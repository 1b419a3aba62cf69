/*
 * Tries the publisher's functions one at a time. A Btn method sends its request with a callback
 * wrapped by Showing, and Await then keeps the request's id and switches to the result. When a
 * reply comes, Showing lets it through only if its id is the one awaited, and a Callback method
 * turns the JSON into the text on the screen. The list of mails also leaves its ids in mailId,
 * which BtnMailConfirm sends.
 */
using System.Text.Json.Nodes;
using static LadleLane.Game.KorvaUtillManager;

namespace LadleLane.Game;

public sealed record CryptTestRequest(string? testStr, int testInt, double testDouble);

public sealed record CryptTestResponse(bool success, CryptTestRequest? detail);

public sealed record MailItem(int coin, int cash);

public sealed record MailRequest(string? mailId, string? message, string? sender, bool confirmation, MailItem? item);

public sealed record MailResponse(List<MailRequest>? result);

/// <summary>A developer's screen that tries each function of the publisher's platform: <c>./play --scene Publisher_Sample</c></summary>
public sealed partial class KorvaUtilSample : Behaviour
{
    private const string User = "user1_test", NoAnswer = "응답 실패";

    /// <summary>
    /// The ids from the last mail list, joined by commas, such as "7,8". Empty until a list has
    /// been answered, so ask for the list before confirming.
    /// </summary>
    private string mailId = "";
    /// <summary>
    /// The one request whose answer may still be shown; -1 when none is awaited.
    /// </summary>
    private int _korvaRequestId = -1;

    public void BtnCryptTest() => Await(requestKorva_CryptTest(Showing(CallbackCryptTest)));

    public void BtnServerTime() => Await(requestKorva_GetCurentTime(Showing(CallbackCurrentTime)));

    public void BtnMailList() => Await(requestKorva_GetMailList(Showing(CallbackMailList), User, 10, 1));

    public void BtnSendMail() => Await(requestKorva_SendMail(Showing(CallbackSucess), "관리자", User, "테스트 선물"));

    public void BtnMailConfirm() => Await(requestKorva_ConfirmMail(Showing(CallbackSucess), mailId, isDel: true));

    public void BtnCupon() => Await(requestKorva_Coupon(Showing(CallbackCoupon), User, ""));

    public void BtnBack() => ShowResult(false);

    /// <summary>
    /// The request has been made by the time this runs, since its id is the argument. A reply
    /// delivered before the last line here would not match the id yet, and Showing would drop it.
    /// </summary>
    private void Await(int requestId)
    {
        CDebug.Log($"Request {requestId}; mails known: {mailId}");
        ShowResult(true);
        txtResult.Text = "접속중.....";
        _korvaRequestId = requestId;
    }

    /// <param name="describe">Gives none when the answer holds nothing to show.</param>
    private ResponseDelegate Showing(Func<string, string?> describe) => (id, reply) =>
    {
        // Drops a late answer: if request 4 is out and the player goes back and starts 5, the
        // reply to 4 no longer matches.
        if (id != _korvaRequestId) return;
        _korvaRequestId = -1;
        CDebug.Log($"KorvaUtilSample.KorvaResult() id : {id}\n{reply}");
        KorvaHttpsObject.Instance.getError(id);
        // An empty reply counts as no answer. When describe gives none, the waiting text stays on
        // the screen.
        txtResult.Text = string.IsNullOrEmpty(reply) ? NoAnswer : describe(reply) ?? txtResult.Text;
    };

    /// <summary>
    /// Needs both success and a detail; a reply that can't be read gives none and ends at NoAnswer
    /// as well.
    /// </summary>
    private static string CallbackCryptTest(string reply) =>
        KorvaUtil.jsonObjToJsonStr<CryptTestResponse>(reply) is { success: true, detail: { } echo }
            ? $"응답 성공\ncryptTest (KorvaHttpsObject):{echo.testStr}\ntestInt:{echo.testInt}\ntestDouble:{echo.testDouble}"
            : NoAnswer;

    private static string? CallbackCurrentTime(string reply) => Member(reply, "currentTime")?.ToString();

    private string CallbackMailList(string reply)
    {
        var mails = KorvaUtil.jsonObjToJsonStr<MailResponse>(reply)?.result ?? [];
        // Replaces the ids of the earlier list, so an empty or unreadable list clears them.
        mailId = string.Join(',', mails.Select(mail => mail.mailId));
        return mails.Count == 0 ? "메시지가 없습니다. 메일 보내기로 보낸 후 확인 바람!" : string.Concat(mails.Select(Describe));
    }

    /// <summary>
    /// The index comes from Select and starts at 0, so the first mail is numbered 0.
    /// </summary>
    private static string Describe(MailRequest mail, int index) =>
        $"{index}.  메일 아이디 : {mail.mailId}, 메시지 : {mail.message}, 보낸 이 : {mail.sender}"
        + $"\n 메일 확인 유무 (false - 처음 확인, true - 이전에 확인함) : {mail.confirmation}"
        + $"\n testcoin : {mail.item?.coin}, testcash : {mail.item?.cash}\n \n";

    private static string? CallbackSucess(string reply) => Succeeded(reply) switch
    {
        true => "성공",
        false => "실패",
        null => null,
    };

    /// <summary>
    /// The detail is compared as text, so a number 1 and a text "1" both mean the used coupon.
    /// Without success the answer falls back to the plain wording, and a missing detail gives none.
    /// </summary>
    private static string? CallbackCoupon(string reply) => Succeeded(reply) != true
        ? CallbackSucess(reply)
        : Member(reply, "detail")?.ToString() switch
        {
            null => null,
            "0" => Member(reply, "item")?.ToString(),
            "1" => "이미 사용된 쿠폰",
            "2" => "유저가 이미 사용",
            _ => "미 등록 쿠폰",
        };

    /// <summary>
    /// Three results: true, false, and none when the member is missing or no JSON boolean. The text
    /// "true" gives none.
    /// </summary>
    private static bool? Succeeded(string reply) =>
        Member(reply, "success") is JsonValue flag && flag.TryGetValue(out bool yes) ? yes : null;

    /// <summary>
    /// None stands alike for an unreadable reply, a missing member and JSON's null.
    /// </summary>
    private static JsonNode? Member(string reply, string name) => KorvaUtil.jsonObjToJsonStr<JsonObject>(reply)?[name];
}
