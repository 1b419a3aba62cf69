using System.Collections.Concurrent;
using HttpRequestError = LadleLane.Game.HttpRequestError;

namespace LadleLane.Tests;

public sealed class PublisherTests : Online
{
    [Fact]
    public void The_sample_screen_asks_the_platform_and_outlives_its_failures()
    {
        using var platform = new Platform();
        Load();
        ProjectConfig.Instance.publisherUrl = platform.Address;
        ProjectConfig.Instance.publisherPassphrase = GameServer.Passphrase;
        KorvaHttpsObject.Instance.requestTermTime = 0.01f;
        SplashScene.Open("Publisher_Sample");

        Assert.Equal("응답 실패", Ask("BtnServerTime", 200, "wrongly signed"));
        const string time = """{"platform":{"index":11,"hashKey":"","version":"1.0.0"},"currentTime":0}""";
        Assert.Equal($"serviceName=purrcourse&function=getCurrentTime&data={time}&length={time.Length}", platform.Heard.Single());
        Assert.Contains("1.  메일 아이디 : b", Ask("BtnMailList", 200, GameServer.Seal("""{"result":[{"mailId":"a"},{"mailId":"b"}]}""")));
        Assert.Equal("성공", Ask("BtnMailConfirm", 200, GameServer.Seal("""{"success":true}""")));
        Assert.Contains("\"mailId\":\"a,b\",\"isDel\":true", platform.Heard.Last());

        platform.Reply = (404, "");
        HttpRequestError? error = null;
        var id = KorvaUtillManager.requestKorva_CryptTest((answered, _) => error = KorvaHttpsObject.Instance.getError(answered));
        Patiently(() => error is not null);
        Assert.Equal((new HttpRequestError(404, "NotFound"), null), (error, KorvaHttpsObject.Instance.getError(id)));

        string Ask(string button, int status, string body)
        {
            platform.Reply = (status, body);
            Press(button);
            var result = Screens.FindByName("txtResult")!;
            Patiently(() => result.Says != "접속중.....");
            Press("BtnBack");
            return result.Says!;
        }
    }

    private sealed class Platform : LoopbackServer
    {
        public (int, string) Reply { get; set; }

        /// <summary>The forms, with their data decrypted.</summary>
        public ConcurrentQueue<string> Heard { get; } = [];

        protected override Task<(int Status, string Body)?> Answer(string method, string path, string body)
        {
            var data = body.Split('&')[2]["data=".Length..];
            Heard.Enqueue(body.Replace(data, KorvaCrypt.AESDecrypt256(data, GameServer.Passphrase).TrimEnd('\0')));
            return Task.FromResult<(int, string)?>(Reply);
        }
    }
}
