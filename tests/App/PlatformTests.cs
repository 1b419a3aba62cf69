namespace LadleLane.Tests;

/// <summary>What the game does with the services that a phone would have.</summary>
public sealed class PlatformTests : Online
{
    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void The_cloud_services_get_five_attempts_and_a_missing_token_stops_nothing(int refusals, bool starts)
    {
        StartAtTitle(withServer: false);
        PlatformServices.Cloud = new Reluctant(refusals);
        Until(() => Popups.Up.Any());
        Assert.Equal(starts, Log.Recent().Contains("CloudServicesInit"));
        if (!starts) Assert.Contains("Fail to try Initialize : 5 times", Screens.FindByName("question")!.Says);
    }

    [Fact]
    public void The_review_is_asked_for_once_from_its_area_on()
    {
        Load();
        File.WriteAllText(Path.Combine(Folder, ConfigurationFile.Name), """{ "review_area": 3 }""");
        CloudServicesController.Load().WaitFor();
        var store = new Store();
        PlatformServices.Store = store;
        Assert.Equal([0, 1, 1], [ReviewsAfter(2), ReviewsAfter(3), ReviewsAfter(4)]);

        int ReviewsAfter(int area)
        {
            ReviewController.AskAfterOpening(area);
            return store.Reviews;
        }
    }

    private sealed class Reluctant(int refusals) : ICloudPlatform
    {
        public event Action<string>? MessageReceived { add { } remove { } }

        public Task<bool> CheckDependencies() => Task.FromResult(refusals-- <= 0);

        public Task StartGameServices(string environment) => Task.CompletedTask;

        public Task<string> GetTokenAsync() => throw new IOException("No token today");
    }

    private sealed class Store : IAppStore
    {
        public int Reviews { get; private set; }

        public void PrepareReview() { }

        public Task<object?> RequestReviewFlow() => Task.FromResult<object?>("go on");

        public Task LaunchReview(object flow) => Task.FromResult(Reviews++);

        public Task<object?> GetUpdateInfo() => Task.FromResult<object?>(null);

        public Task UpdateNow(object info) => Task.CompletedTask;
    }
}
