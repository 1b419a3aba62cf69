namespace LadleLane.Game;

/// <summary>Ten seconds of cats, another film each time. What stands in the folder of films is on the programme.</summary>
public sealed class CatFilm : IRewardedVideo
{
    private ObjectTemplate? next;

    public bool IsReady => next is not null;

    public void Load()
    {
        var films = Assets.AddressesIn<ObjectTemplate>("film")
            .Where(name => name.StartsWith("Film_", StringComparison.Ordinal) && name != "Film_Stage").ToList();
        films.Remove(films.Count > 1 ? next?.Name ?? "" : "");
        next = films.Count == 0 ? null : Assets.Load<ObjectTemplate>(Chance.Pick(films));
    }

    public Task<bool> Show() => CatCinema.Show(next!);

    [Shown(CatCinema.popupName)]
    private static Task ShowSample()
    {
        var film = new CatFilm();
        film.Load();
        return film.Show();
    }
}
