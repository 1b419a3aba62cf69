namespace LadleLane.Tools.Building;

/// <summary>A footprint: units along x by units along z.</summary>
public enum BlockEnum { blockBy1x1, blockBy1x2, blockBy1x3, blockBy2x1, blockBy2x2, blockBy2x3, blockBy3x1, blockBy3x2, blockBy3x3 }

/// <summary>
/// The skeleton of a cooking building: its group, and the outline with a collider that marks its place while it is locked.
/// </summary>
public sealed class BuildingWindow(int id, BlockEnum block)
{
    /// <summary>The text of its object file.</summary>
    public string CreateBuilding()
    {
        if (!Enum.IsDefined(block)) throw new ArgumentOutOfRangeException(nameof(block), block, "there is no such footprint");
        var (width, depth) = ((int)block / 3 + 1, (int)block % 3 + 1);
        var line = $"EquipmentLine{width}x{depth}";
        return $$"""
            {
              "name": "[Craft Group] (ID : {{id}})",
              "behaviours": { "CookAreaGroup": { "id": {{id}} } },
              "children": [
                { "name": "{{id}}_UnlockObject" },
                {
                  "name": "LockObject",
                  "behaviours": {
                    "BuildingLockObjectArea": {
                      "LineAnimator": "@{{line}}", "outline": "@{{line}}/Outline", "inBg": "@{{line}}/Outline/Fill"
                    }
                  },
                  "children": [
                    { "name": "{{line}}", "use": "{{line}}", "behaviours": { "BoxCollider": { "size": [{{width}}, 1, {{depth}}] } } }
                  ]
                }
              ]
            }

            """;
    }
}
