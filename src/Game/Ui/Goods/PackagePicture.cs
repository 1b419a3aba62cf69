namespace LadleLane.Game;

/// <summary>A package's still picture, or the living object that its row names in its place.</summary>
public sealed class PackagePicture : Widget
{
    private readonly Exhibit cellBgIcon;
    private readonly Showcase animation = new("animation")
    {
        Anchor = Anchor.Fill,
        ViewHeight = 1.7f,
        Focus = new Vector3(0, 0.55f, 0),
        Angles = new Vector3(-18, 0, 0),
    };

    private SceneObject? figure;

    public PackagePicture(float size) : base("picture")
    {
        Size = new Vector2(size);
        cellBgIcon = Add(new Exhibit("cellBgIcon", size));
        Add(animation);
    }

    public void Show(ShopPackageInfo package)
    {
        var moves = !string.IsNullOrWhiteSpace(package.PackageAnim);
        cellBgIcon.SetActive(!moves);
        animation.SetActive(moves);
        if (!moves) cellBgIcon.Address = package.PackageImage;
        else if (figure?.Name != package.PackageAnim) Stage(package.PackageAnim!);
    }

    private void Stage(string address)
    {
        figure?.Destroy();
        figure = Props.Make(address, animation.Set);
    }
}
