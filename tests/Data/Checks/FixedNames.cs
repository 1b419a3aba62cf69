namespace LadleLane.Tests;

/// <summary>Rows that code asks for by name. Without them a label shows an id, or a feature stands still.</summary>
internal static class FixedNames
{
    public static readonly string[] Texts = Names("""
        OK Yes yes No Cancel Confirm notice FREE Please_Try_Again_Message
        Notification_Max_Level Insufficient_Gem Insufficient_Gold Insufficient_Catpoint Insufficient_Cat_Leaf Insufficient_Recipe_point
        Unknown_Error_Message Purchase_First_Message Reconnect_Message not_enough_dia move_to_shop
        goods_guide_talk goods_guide_cat_point_title goods.guide_cat_point_content goods_guide_gold_title goods_guide_gold_content
        goods_guide_gem_title goods_guide_gem_content goods_guide_recipe_title goods_guide_recipe_content goods_guide_fishing_point_title
        goods_guide_fishing_point_content goods_guide_cat_leaf_title goods_guide_cat_leaf_content goods_guide_gold_ticket_title
        goods_guide_gold_ticket_content goods_guide_recipe_ticket_title goods_guide_recipe_ticket_content goods_guide_ads_ticket_title
        goods_guide_ads_ticket_content goods_guide_heart_title goods_guide_heart_content goods_guide_gachaCoin_title
        goods_guide_gachaCoin_content
        title_resource_loading title_enter_main single_version_notice noty_check_sever optional_updates_text optional_updates_yes
        optional_updates_no connection_is_bad connection_is_bad_quit error_407 error_602 error_603 error_604 error_700 error_8001 error_999
        error_9998 error_9999 error_600_9997 error_8000_1 agreement_toast_message info_224 App_Title
        Join_Message Welcome_Message daily_missing_reward_title daily_missing_reward_content buy_playpoint_text
        insufficient_candy event_exchange_not_enough_level_toast noty_not_purchased noty_already_decoration_installed
        status_board_guide_talk status_board_achieve_reputation status_board_extension_warning status_board_seat_count
        status_board_customer_count cdeco_guide_have cdeco_guide_install cdeco_guide_empty_small cdeco_guide_empty_medium
        cdeco_guide_empty_large cdeco_guide_empty_special employment_guide_talk employment_guide_alba_count employment_guide_chef_count
        option_notification_message option_notification_night option_notification_agree option_notification_denied noty_copy_account_id
        Succeed_Save_Data Failed_Save_Data Account_Delete Account_Warning_Message Account_Input_Message account_number_mismatch
        withdrawal_sure_check noty_shut_down_administrator noty_fail_account_link noty_success_account_link loading_login guest_login_notice
        Data_Sync_Guide storage_lack download download_desc downloading Fatcat_Push_Message cotton_candy_popup_title
        cottoncandy_push_message
        push_title_1 push_title_2 push_title_3 push_title_4 push_title_5 push_content_1 push_content_2 push_content_3 push_content_4
        push_content_5
        get_table_recipe Purchase_Message Purchase_Message2 none_ability Equip Equipped not_available_skins event_get_message
        customer_full_message text_customer_count text_cur_customer_count
        """);

    /// <summary>Whole numbers: a decimal text would be read as 0.</summary>
    public static readonly string[] WholeNumbers = Names("""
        account_reward add_cooking_2level add_cooking_3level add_star_level ads_double_gold_cool_time ads_double_gold_keep_time
        ads_gold_cool_time ads_keep_time capture_cool_time default_bait_cool_time default_bait_count default_customer_count
        default_fish_cost default_gem default_gold default_max_offline_time default_needle_count default_tip_percent default_tip_price
        eat_time egg_day_limit fatcat_cool_time fatcat_food_count fatcat_wait_food_time fatcat_wait_time fishing_ad_count
        fishing_time_reduce_ad fishing_time_reduce_gem fountain_ads_count fountain_coin_max fountain_coin_refill_time gacha_1_dia_cost
        gacha_3_dia_cost gacha_ads_count lucky_cat_reward min_offline_time offline_rate order_time recipe_point_default recipe_point_rate
        sleep_mode_cool_time riceball_game_coin_gain_time riceball_game_coin_max riceball_game_gacha_price thiefmole_click_count
        thiefmole_click_reward_max thiefmole_click_reward_min thiefmole_cool_time thiefmole_day_limit thiefmole_life_time
        tuto_mail_cat_leaf tuto_mail_gold
        """).Concat(SeasonEvents()).ToArray();

    public static readonly string[] Decimals = Names("""
        capture_earning_rate default_move_speed default_perfect_food_rate gold_ticket_rate lucky_cat_reward_rate perfect_food
        upgrade_message_time
        """);

    /// <summary>One value for each area of the street, written "2_30"; "-1_20" is for all others.</summary>
    public static readonly string[] ByArea = ["ads_adsearning_rate", "lucky_cat_ads_reward_rate"];

    private static IEnumerable<string> SeasonEvents() =>
        from season in Names("first second third fourth fifth")
        from key in Names(
            "selling_standard selling_candy_amount candy_ad_get_limit candy_ad_get_amount "
            + "candy_gem_cost candy_gem_get_amount candy_buy_gem_count")
        select $"{season}_event_{key}";

    private static string[] Names(string text) => text.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);
}
